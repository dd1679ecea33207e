namespace PimbrelMain;

/// <summary>An avatar's button in the popup.</summary>
public sealed class AvatarBtn : Component
{
    public required Button button;
    public required Image avatarIcon;

    /// <summary>Mark of the selected avatar.</summary>
    public required SceneObject selectObj;

    /// <summary>Mark of the avatar in use.</summary>
    public required SceneObject changeObj;
    public int id;
    public AvatarPopup? avatarPopup;

    public void Setup(AvatarPopup _avatarPopup, int _id, Sprite icon)
    {
        avatarPopup = _avatarPopup;
        id = _id;
        avatarIcon.Sprite = icon;
        button.Clicked = () => _avatarPopup.SelectAvatar(_id);
    }

    public void Select(bool isSelect) => selectObj.ActiveSelf = isSelect;

    public void Change(bool isChange)
    {
        selectObj.ActiveSelf = isChange;
        changeObj.ActiveSelf = isChange;
    }
}
