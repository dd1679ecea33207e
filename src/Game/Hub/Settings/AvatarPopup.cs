using Hub;

namespace PimbrelMain;

/// <summary>Lets the player choose an avatar.</summary>
public sealed class AvatarPopup : Component
{
    const string Key = "idAvatar";

    public required Button changeBtn;
    public required SceneObject conten;

    /// <summary>The template of an avatar's button.</summary>
    public required AvatarBtn avatarBtn;
    public required List<Sprite> avatars;
    public List<AvatarBtn> listAvatarBtn = [];

    /// <summary>The avatar selected in the popup.</summary>
    public int curId;

    public List<Sprite> _avatars => avatars;

    /// <summary>The avatar in use.</summary>
    public int ActiveId => Math.Clamp(Prefs.GetInt(Key), 0, avatars.Count - 1);

    public void SelectAvatar(int _id)
    {
        SoundManager.Instance.PlaySFX("Click");
        curId = _id;
        ShowMarks();
    }

    public void ChangeAvatar(int _id)
    {
        SoundManager.Instance.PlaySFX("Click");
        Prefs.SetInt(Key, _id);
        curId = _id;
        ShowMarks();
        HomeUI.Instance!.iconAvatar.Sprite = avatars[_id];
    }

    protected override void OnStart()
    {
        changeBtn.Clicked += () =>
        {
            ChangeAvatar(curId);
            Owner.ClosePopup();
        };
        for (var i = 0; i < avatars.Count; i++)
        {
            var button = avatarBtn.Owner.Clone(conten).Get<AvatarBtn>();
            button.Setup(this, i, avatars[i]);
            button.Owner.ActiveSelf = true;
            listAvatarBtn.Add(button);
        }
        ShowMarks();
    }

    // Discards a selection that wasn't confirmed.
    protected override void OnEnable()
    {
        curId = ActiveId;
        ShowMarks();
    }

    void ShowMarks()
    {
        foreach (var button in listAvatarBtn)
        {
            button.Change(button.id == ActiveId);
            button.Select(button.id == curId || button.id == ActiveId);
        }
    }
}
