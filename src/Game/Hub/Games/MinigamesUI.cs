using duzero.sdk;
using Pimbrel;
using PimbrelMain;

/// <summary>The tab with all games: what can be played, and how many stars open the next one.</summary>
public sealed partial class MinigamesUI : BaseUI
{
    /// <summary>Minimum number of stars before the home tab offers to unlock a game.</summary>
    const int StarsForOffer = 3;

    /// <summary>Number of returns to the home tab between two offers; an offer that can't be shown waits for the next return.</summary>
    const int ReturnsBetweenOffers = 3;

    static readonly int[] hotGames = [0, 1, 2, 5];

    public static MinigamesUI? Instance { get; private set; }

    /// <summary>When the last game was started.</summary>
    public static DateTime startTime;

    static MinigamesUI() => Statics.OnReset(static () => startTime = default);

    public required SceneObject content;
    public required MinigameBtn minigameBtn;
    public UnlockMinigamePopup popupMinigameUnlock = null!;
    public DataListMinigame minigames = new();
    public string NameMiniGame = "";

    /// <summary>Entry of the selected game.</summary>
    public int currentIndex;

    /// <summary>Whether the unlock popup opened by itself, in which case the unlocked game starts at once.</summary>
    public bool checkPlayBySection;

    /// <summary>False while a game is loading, so that a second tap can't start another one.</summary>
    bool checkClickOne = true;

    /// <summary>Number of returns to the home tab since the last offer.</summary>
    int section;

    public List<MinigameBtn> listMinigameBtns { get; } = [];

    /// <summary>Called when the hub starts.</summary>
    public void Init()
    {
        if (!Instance.Exists()) Instance = this;
        section = 0;
        if (listMinigameBtns.Count > 0) return;
        ResetOnNewDay();
        Prefs.SetInt("checkIfProgress", 1);
        if (PlayerPrefsUtil.checkShowMinigames == "") PlayerPrefsUtil.checkShowMinigames = new string('1', minigames.minigame.Count);
        for (var i = 0; i < minigames.minigame.Count; i++) listMinigameBtns.Add(NewButton(i));
        Refresh();
    }

    /// <summary>Updates the locks and stars.</summary>
    public void Refresh()
    {
        UnlockMinigame();
        SetStarUI();
    }

    /// <summary>Updates the stars in the top bar.</summary>
    public void SetStar() => HearTicker.Instance.OrNull()?.ChangeValue();

    /// <summary>Enables or disables the buttons of all games.</summary>
    public void ActiveBtn(bool isActive) => listMinigameBtns.ForEach(b => b.myButton.Interactable = isActive);

    public bool CheckMiniGameLocked(int index) => !minigames.minigame[index].isUnlocked;

    /// <summary>Returns whether a game exists, is shown and is unlocked; always true for the cake tower.</summary>
    public static bool IsPlayable(EGameGet game) => game == EGameGet.Game_Jump || Instance?.IsPlayable(GameTable.EntryOf(game)) == true;

    /// <summary>Whether the tab has any game that exists, not only announced ones.</summary>
    public bool HasGames => listMinigameBtns.Exists(static b => b.IsOffered);

    /// <summary>Starts any game from anywhere in the hub; afterwards, the player returns to the home tab.</summary>
    public static void GoTo(EGameGet game)
    {
        var hub = PimbrelMain.UIManager.Instance!;
        if (hub.currentIDPanel != PimbrelMain.UIManager.HomeTab) hub.SwitchPopup(PimbrelMain.UIManager.HomeTab, false);
        if (game == EGameGet.Game_Jump) HomeUI.Instance!.OnClickPlayGame(GameTable.Of(game).Index, true);
        else Instance!.PlayGame(GameTable.EntryOf(game));
    }

    /// <summary>Called on each return to the home tab; now and then offers to unlock a game.</summary>
    public void OpenPopupMiniGame()
    {
        if (PlayerPrefsUtil.StarValue < StarsForOffer) return;
        var locked = listMinigameBtns.Find(b => b.IsOffered && CheckMiniGameLocked(b.minigameIndex));
        if (locked == null || ++section < ReturnsBetweenOffers || !PimbrelMain.UIManager.Instance!.CanInterrupt) return;
        section = 0;
        checkPlayBySection = true;
        currentIndex = locked.minigameIndex;
        popupMinigameUnlock.OpenPopup(locked);
    }

    protected override void OnEnable()
    {
        Refresh();
        BeginPlayTime();
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    bool IsPlayable(int entry) => entry < listMinigameBtns.Count && !CheckMiniGameLocked(entry) && listMinigameBtns[entry].IsOffered;

    MinigameBtn NewButton(int index)
    {
        var game = minigames.minigame[index];
        if (index <= 2 || game.starToUnlock <= 0 || PlayerPrefsUtil.checkUnlockAllMinigames == 1) game.isUnlocked = true;
        var button = minigameBtn.Owner.Clone(content).Get<MinigameBtn>();
        button.Owner.Name = game.minigameState.nameMinigame;
        button.Setup(game.minigameState, index, game.starToUnlock, game.isUnlocked);
        button.imageHot.ActiveSelf = hotGames.Contains(index) && button.IsReleased;
        button.Owner.ActiveSelf = true;
        return button;
    }

    /// <summary>Shows which games are locked, and hides those that the remote settings exclude.</summary>
    public void UnlockMinigame()
    {
        var visible = PlayerPrefsUtil.checkShowMinigames;
        foreach (var button in listMinigameBtns)
        {
            button.UnlockMinigame(!CheckMiniGameLocked(button.minigameIndex));
            if (button.minigameIndex < visible.Length && visible[button.minigameIndex] == '0') button.Owner.ActiveSelf = false;
        }
    }

    /// <summary>Updates the stars of locked games. If games must be unlocked in order, each locked one reserves three stars.</summary>
    public void SetStarUI()
    {
        var stars = PlayerPrefsUtil.StarValue;
        foreach (var button in listMinigameBtns)
        {
            if (!CheckMiniGameLocked(button.minigameIndex)) continue;
            button.SetStarActive(stars);
            if (Prefs.GetInt("checkIfProgress") == 0) stars = Math.Max(stars - 3, 0);
        }
    }
}
