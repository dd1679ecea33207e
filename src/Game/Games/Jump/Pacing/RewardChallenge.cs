namespace PimbrelJump;

/// <summary>What a stealth challenge pays.</summary>
public sealed class RewardChallenge
{
    public int hammerRewardCount, ticketRewardCount, starRewardCount;
}
