namespace PimbrelJump;

/// <summary>Slide times of a run's slices, in seconds, and the reward if the run is a challenge.</summary>
public sealed class FloatListContainer
{
    public List<float> values = [];
    public RewardChallengeMoon reward = new();
}
