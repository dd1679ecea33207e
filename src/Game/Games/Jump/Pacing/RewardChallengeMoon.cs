namespace PimbrelJump;

/// <summary>What a moon challenge pays.</summary>
public sealed class RewardChallengeMoon
{
    public int hammerRewardCount, ticketRewardCount, starRewardCount;
}
