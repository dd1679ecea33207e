namespace PimbrelJump;

/// <summary>Shows the prize of a reached chapter goal while the run waits.</summary>
public sealed class UINewItem : Component
{
    public Button closeButton = null!;
    public Image Icon = null!;
    public SceneObject glowObj = null!;

    public void SetIcon(Sprite? sprite) { }
    public void close() { }
}
