namespace PimbrelJump;

/// <summary>Offers the costume that was found in a run, for an ad.</summary>
public sealed class RewardSkin : Component
{
    public void Initialize(string name) { }
}
