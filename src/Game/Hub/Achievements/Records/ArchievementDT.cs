/// <summary>Stars for a number of points.</summary>
public sealed class ArchievementDT
{
    public int RewardMilestone;
    public int StarRewardPoint = 1;
}
