/// <summary>A milestone: where the counter must stand, and what that pays.</summary>
public sealed class RewardGet
{
    public int valueCheck;
    public ResGet res = new();
}
