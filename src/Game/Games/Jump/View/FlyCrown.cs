namespace PimbrelJump;

/// <summary>Brings the crown of a new best score from the broken line to its place.</summary>
public sealed class FlyCrown : Component
{
    public SceneObject objectCrown = null!, objectCrownImg = null!, _transformPositonTarget = null!;

    public void FlyCrownInGame() { }
}
