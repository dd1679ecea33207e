namespace Merge;

/// <summary>Shows the item that the player can now build for free, as they have made the fruit that the chapter asked for.</summary>
public sealed class ChapterPrizePopup : PopupUI
{
    public required Button closeButton;
    public required Image Icon;
    public required SceneObject glowObj;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        closeButton.Clicked += Close;
    }

    public void SetIcon(Sprite? sprite)
    {
        Icon.Sprite = sprite;
        glowObj.Spin(3).Unscaled().Id(this);
    }

    void Close() => HideAnimated();
}
