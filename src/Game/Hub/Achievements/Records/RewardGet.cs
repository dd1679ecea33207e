/// <summary>A milestone: the counter value to reach, and the reward for it.</summary>
public sealed class RewardGet
{
    public int valueCheck;
    public ResGet res = new();
}
