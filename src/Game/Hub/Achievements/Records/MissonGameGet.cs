/// <summary>A chain of milestones on one counter.</summary>
public sealed class MissonGameGet
{
    public EMission type;

    /// <summary>A claim starts the counter anew.</summary>
    public bool isResetScore;

    /// <summary>A text's key.</summary>
    public string titleMission = "";
    public RewardGet[] rewardGets = [];

    /// <summary>The milestone that the player hasn't claimed yet.</summary>
    public RewardGet? Next => rewardGets.ElementAtOrDefault(DataMissionGet.GetIndexMissionCurrent(type));
}
