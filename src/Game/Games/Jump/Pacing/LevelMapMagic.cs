namespace PimbrelJump;

/// <summary>The slices of one stealth run.</summary>
public sealed class LevelMapMagic
{
    public List<TimeCapert> time = [];
    public RewardChallenge reward = new();
}
