namespace PimbrelJump;

/// <summary>Shows the prize for reaching the chapter's goal. The run is paused while it is shown.</summary>
public sealed class UINewItem : Component
{
    public required PopupRoot popup;
    public required Button closeButton;
    public required Image Icon;
    public required SceneObject glowObj;

    protected override void OnCreate() => closeButton.Clicked += close;

    /// <summary>Shows the prize and starts the rotation of its glow.</summary>
    public void SetIcon(Sprite? sprite)
    {
        Icon.Sprite = sprite;
        glowObj.Spin(4).Unscaled().Id(this);
    }

    public void close() => popup.Close(() =>
    {
        Tweens.Kill(this);
        GameManager.Instance!.Resume();
    });
}
