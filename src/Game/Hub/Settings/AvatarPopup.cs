namespace PimbrelMain;

/// <summary>Lets the player choose an avatar.</summary>
public sealed class AvatarPopup : Component
{
    const string Key = "idAvatar";

    public Button changeBtn = null!;
    public SceneObject conten = null!;

    /// <summary>The template of an avatar's button.</summary>
    public AvatarBtn avatarBtn = null!;
    public List<Sprite> avatars = [];
    public List<AvatarBtn> listAvatarBtn = [];

    /// <summary>The avatar selected in the popup.</summary>
    public int curId;

    public List<Sprite> _avatars => avatars;

    /// <summary>The avatar in use.</summary>
    public int Chosen => Math.Clamp(Prefs.GetInt(Key), 0, avatars.Count - 1);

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
            var one = avatarBtn.Owner.Clone(conten).Get<AvatarBtn>()!;
            one.Setup(this, i, avatars[i]);
            one.Owner.ActiveSelf = true;
            listAvatarBtn.Add(one);
        }
        ShowMarks();
    }

    // Discards a selection that wasn't confirmed.
    protected override void OnEnable()
    {
        curId = Chosen;
        ShowMarks();
    }

    void ShowMarks()
    {
        foreach (var one in listAvatarBtn)
        {
            one.Change(one.id == Chosen);
            one.Select(one.id == curId || one.id == Chosen);
        }
    }
}
