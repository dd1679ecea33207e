namespace PimbrelMain;

/// <summary>An avatar's button in the popup.</summary>
public sealed class AvatarBtn : Component
{
    public Button button = null!;
    public int id;
    public Image avatarIcon = null!;

    /// <summary>Marks of the selected avatar and of the one in use.</summary>
    public SceneObject selectObj = null!, changeObj = null!;
    public AvatarPopup avatarPopup = null!;

    public void Setup(AvatarPopup _avatarPopup, int _id, Sprite icon)
    {
        avatarPopup = _avatarPopup;
        id = _id;
        avatarIcon.Sprite = icon;
        button.Clicked = () => avatarPopup.SelectAvatar(id);
    }

    public void Select(bool isSelect) => selectObj.ActiveSelf = isSelect;
    public void Change(bool isChange) => selectObj.ActiveSelf = changeObj.ActiveSelf = isChange;
}
