namespace PimbrelMain;

/// <summary>The dot of a page in the wardrobe.</summary>
public sealed class Dot : Component
{
    /// <summary>Shown on top for the current page.</summary>
    public required SceneObject childDot;

    public void OnDot() => childDot.ActiveSelf = true;
    public void OffDot() => childDot.ActiveSelf = false;
}
