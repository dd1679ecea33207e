namespace PimbrelJump;

/// <summary>Offers a challenge map with its prize at the start of a visit.</summary>
public sealed class UIpopupChallenge : Component
{
    public void Initial() { }
}
