namespace pimbrelController;

/// <summary>
/// Shows the hero of a chapter with the animation that was chosen for it, and remembers both. Nothing in the game uses this.
/// </summary>
public sealed class PimbrelController : Component
{
    const string NoId = "Null";

    public static PimbrelController? instanst;

    /// <summary>The hero of each chapter, and the animations to choose from.</summary>
    public List<RigRenderer> _listAnimationPimbrel = [];
    public List<ScriptableAnimationJson> _listID = [];

    /// <summary>The last values assigned to <see cref="Id"/> and <see cref="CurrentIndex"/>.</summary>
    public string id = "";
    public int currentIndex;

    static PimbrelController() => Statics.OnReset(static () => instanst = null);

    public string Id
    {
        get => Prefs.GetString("Id", NoId);
        set
        {
            id = value;
            Prefs.SetString("Id", value);
        }
    }

    /// <summary>The chapter whose hero is shown.</summary>
    public int CurrentIndex
    {
        get => Prefs.GetInt("CurrentIndex");
        set
        {
            currentIndex = value;
            Prefs.SetInt("CurrentIndex", value);
        }
    }

    public void OnStart(int index) => Init(index);

    /// <summary>Resets the chosen animation when the chapter changes.</summary>
    public void Init(int index)
    {
        if (index == CurrentIndex) return;
        Id = NoId;
        CurrentIndex = index;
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
        var current = _listAnimationPimbrel[CurrentIndex];
        current.Owner.ActiveSelf = true;
        current.Play(name, loop: true);
    }

    public void ChangePositionFollowAnimation(Vector2 newPosition) => _listAnimationPimbrel[CurrentIndex].Owner.LocalPosition = newPosition;

    public void SavePlayerPrefs() => Log.Info("preferences saved");
}
