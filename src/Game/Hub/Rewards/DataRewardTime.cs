namespace PimbrelMain;

/// <summary>The timed rewards, first as read from the table, later as saved.</summary>
public sealed class DataRewardTime
{
    public List<HammerInRewardTime> rewardTime = [];

    /// <summary>The costumes for finishing the chain, one each time, in order.</summary>
    public List<SkinInRewardTime> skinInRewardTime = [];
}
