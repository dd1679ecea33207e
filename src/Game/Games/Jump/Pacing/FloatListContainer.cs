namespace PimbrelJump;

/// <summary>Slide times of a run's slices in seconds, and what a challenge of that length pays.</summary>
public sealed class FloatListContainer
{
    public List<float> values = [];
    public RewardChallengeMoon reward = new();
}
