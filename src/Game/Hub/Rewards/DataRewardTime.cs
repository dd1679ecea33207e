namespace PimbrelMain;

/// <summary>The timed rewards, as tabled and then as stored.</summary>
public sealed class DataRewardTime
{
    public List<HammerInRewardTime> rewardTime = [];

    /// <summary>One for each finished chain, in order.</summary>
    public List<SkinInRewardTime> skinInRewardTime = [];
}
