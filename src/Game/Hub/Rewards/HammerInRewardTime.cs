namespace PimbrelMain;

/// <summary>A step of the timed rewards.</summary>
public sealed class HammerInRewardTime
{
    /// <summary>Claimed today.</summary>
    public bool done;

    /// <summary>Minutes to wait.</summary>
    public int rewardTime;

    /// <summary>How many are paid; 0 gives a costume.</summary>
    public int quality;

    /// <summary>Tickets, else hammers.</summary>
    public bool ticketOrHammer;
}
