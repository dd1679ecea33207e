using Pimbrel;

namespace Fishing;

/// <summary>Shows the item that a chapter gets for the caught gift. Closing the popup opens the end-of-round popup.</summary>
public sealed class UINewItemPopup : Component
{
    public required PopupRoot popup;
    public required Button closeButton;
    public required Image Icon;
    public required SceneObject glowObj;

    /// <summary>Whether a chapter is waiting for the gift.</summary>
    public static bool IsGiftNeeded => DataBuildManager.Instance is { Is: false };

    protected override void OnCreate() => closeButton.Clicked += OnCloseBtnClick;

    public void Initialize()
    {
        if (DataBuildManager.Instance!.sprite is { } sprite) SetIcon(sprite);
        popup.Open();
        glowObj.Spin(3).Unscaled().Id(this);
    }

    public void SetIcon(Sprite sprite) => Icon.Sprite = sprite;

    public void OnCloseBtnClick()
    {
        if (popup.IsClosing) return;
        Tweens.Kill(this);
        popup.Close(UISlash.Instance!.EndGame);
    }
}
