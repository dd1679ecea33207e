namespace PimbrelMain;

/// <summary>A step of the timed rewards.</summary>
public sealed class HammerInRewardTime
{
    /// <summary>Whether the step was claimed today.</summary>
    public bool done;

    /// <summary>Minutes to wait.</summary>
    public int rewardTime;

    /// <summary>Amount of the reward; 0 if the reward is a costume.</summary>
    public int quality;

    /// <summary>True for tickets, false for hammers.</summary>
    public bool ticketOrHammer;
}
