/// <summary>A chain of milestones on one counter.</summary>
public sealed class MissonGameGet
{
    public EMission type;

    /// <summary>Whether a claim resets the counter.</summary>
    public bool isResetScore;

    /// <summary>Text key of the title.</summary>
    public string titleMission = "";
    public RewardGet[] rewardGets = [];

    /// <summary>Returns the next milestone above a score. Those already reached are skipped, even if they aren't claimed yet.</summary>
    public RewardGet? NextAfter(int score) =>
        rewardGets.Skip(DataMissionGet.GetIndexMissionCurrent(type)).FirstOrDefault(reward => reward.valueCheck > score);
}
