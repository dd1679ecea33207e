/// <summary>Stars for a number of points. Nothing in the game uses this.</summary>
public sealed class ArchievementDT
{
    public int RewardMilestone;
    public int StarRewardPoint = 1;
}
