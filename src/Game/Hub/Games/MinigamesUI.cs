/// <summary>The tab with all games.</summary>
public sealed partial class MinigamesUI : PimbrelMain.BaseUI
{
    public static MinigamesUI? Instance { get; private set; }

    /// <summary>When the last game was started.</summary>
    public static DateTime startTime;

    static MinigamesUI() => Statics.OnReset(static () => startTime = default);

    public string NameMiniGame = "";
    public Pimbrel.DataListMinigame minigames = new();

    /// <summary>Run by the hub at its start.</summary>
    public void Init() { }

    /// <summary>Creates the chosen game; the loading overlay runs it.</summary>
    public void PlayGame() { }
    public void PlayGame(int index) { }

    /// <summary>Takes the player back from a game to this tab.</summary>
    public void BackMinigames() { }

    /// <summary>Offers a locked game; run at each return to the home tab.</summary>
    public void OpenPopupMiniGame() { }

    protected override void OnCreate()
    {
        if (!Instance.Exists()) Instance = this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
