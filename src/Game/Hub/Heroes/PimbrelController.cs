namespace pimbrelController;

/// <summary>Shows the hero of a chapter with the animation that was chosen for it, and remembers both. Nothing in the game uses this.</summary>
public sealed class PimbrelController : Component
{
    const string NoId = "Null";

    public static PimbrelController? instanst;

    static PimbrelController() => Statics.OnReset(static () => instanst = null);

    /// <summary>The hero and the choices of each chapter.</summary>
    public List<RigRenderer> _listAnimationPimbrel = [];
    public List<ScriptableAnimationJson> _listID = [];

    /// <summary>What the two properties were set to last.</summary>
    public string id = "";
    public int currentIndex;

    public string Id
    {
        get => Prefs.GetString("Id", NoId);
        set => Prefs.SetString("Id", id = value);
    }

    /// <summary>The chapter whose hero is shown.</summary>
    public int CurrentIndex
    {
        get => Prefs.GetInt("CurrentIndex");
        set => Prefs.SetInt("CurrentIndex", currentIndex = value);
    }

    public void OnStart(int index) => Init(index);

    /// <summary>Another chapter begins without a choice.</summary>
    public void Init(int index)
    {
        if (index == CurrentIndex) return;
        (Id, CurrentIndex) = (NoId, index);
        SavePlayerPrefs();
    }

    public void CheckChangeDataAnimation(string _id)
    {
        foreach (var choice in _listID[CurrentIndex].NameAndIDAnimation)
        {
            if (choice.id != _id) continue;
            ChangeAnimation(choice.nameAnimation);
            Id = _id;
            SavePlayerPrefs();
        }
    }

    public void ChangeAnimation(string name)
    {
        Log.Info("check name " + name);
        foreach (var hero in _listAnimationPimbrel) hero.Owner.ActiveSelf = false;
        var shown = _listAnimationPimbrel[CurrentIndex];
        shown.Owner.ActiveSelf = true;
        shown.Play(name, loop: true);
    }

    public void ChangePositionFollowAnimation(Vector2 newPosition) => _listAnimationPimbrel[CurrentIndex].Owner.LocalPosition = newPosition;

    public void SavePlayerPrefs() => Log.Info("the preferences are saved");
}
