namespace PimbrelMain;

/// <summary>The timed rewards, first from the asset "hub/timed-rewards", then as they were stored.</summary>
public sealed class DataRewardTime
{
    public List<HammerInRewardTime> rewardTime = [];

    /// <summary>One for each finished chain, in order.</summary>
    public List<SkinInRewardTime> skinInRewardTime = [];
}
