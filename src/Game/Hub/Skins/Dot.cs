namespace PimbrelMain;

/// <summary>A page's dot.</summary>
public sealed class Dot : Component
{
    /// <summary>The filled look.</summary>
    public SceneObject childDot = null!;

    public void OnDot() => childDot.ActiveSelf = true;
    public void OffDot() => childDot.ActiveSelf = false;
}
