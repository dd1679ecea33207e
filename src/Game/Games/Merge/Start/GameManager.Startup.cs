using System.Globalization;
using duzero.sdk;
using time;

// What happens each time the game is opened.
public partial class GameManager
{
    const int LoginCycleDays = 7;

    /// <summary>Whether the game was opened for the first time today.</summary>
    public bool isNewDay;

    public static List<int> CollapseSystem { get; private set; } = [];
    public static List<int> NewFruitSystem { get; private set; } = [];

    static int FirstBoostersClaimed { get => Prefs.GetInt("first_claim_boosters"); set => Prefs.SetInt("first_claim_boosters", value); }

    static long Now => MGTime.Clock();

    void Initialize()
    {
        TrackingController.ModeAndLevel = static () => ((int)GameMode, CurrentLevel);
        dataManager.Initialize();
        UIManager.Initialize();
        Notify(GameEvent.OnStartGame);
        CheckNewDay(dataManager.userData);
        Ready();
        AdsHelperWrapper.ShowGameBanner();
    }

    void CheckNewDay(PlayerData player)
    {
        if (DateOf(Now) <= DateOf(player.lastTimeLogin)) return;
        player.lastTimeLogin = Now;
        if (player.firstTimeJoinGame <= 0) player.firstTimeJoinGame = Now;
        dataManager.SaveData();
        Notify(GameEvent.OnNewDay);
    }

    void Ready()
    {
        CollapseSystem = ParseNumbers(PlayerPrefsUtil.CF_CollapseBanner);
        NewFruitSystem = ParseNumbers(PlayerPrefsUtil.CF_NewFruitMerge);
        Prefs.Atomically(() =>
        {
            GiveFirstBoosters();
            CountDays();
            DataManager.SectionLogin++;
            WeeklyMissionStore.EnsureCurrentWeek(WeeklyMissionScreen.Sets);
        });
        LogEventHub.Log(LogEvent.game_open);
        if (isOnEditMode) PlayEditMode();
        // No level lasts long enough to make the fruit that this mission asks for.
        else if (DataMissionGet.ChosenMission == EMission.Game_Merge_Pimb_9) PlayClassicMode(0);
        else BackToMenu();
        OnLoadingCompleted?.Invoke();
    }

    static void GiveFirstBoosters()
    {
        if (DataManager.CF_ModeNavigation == 0 || FirstBoostersClaimed != 0) return;
        FirstBoostersClaimed = 1;
        foreach (var booster in Enum.GetValues<EBoosterType>()) BoosterStock.Change(booster, 1, "default");
    }

    void CountDays()
    {
        isNewDay = DateOf(Now) > DateOf(DataManager.LastTimeJoinGame);
        if (!isNewDay) return;
        DataManager.LastTimeJoinGame = Now;
        if (DataManager.FirstTimeJoinGame <= 0) DataManager.FirstTimeJoinGame = Now;
        DataManager.DayInstall = (DateOf(Now) - DateOf(DataManager.FirstTimeJoinGame)).Days + 1;
        DataManager.DayLogin++;
        DataManager.DailyLogin = DataManager.DailyLogin % LoginCycleDays + 1;
    }

    /// <summary>Calls the listeners of a startup event. An exception in one of them must not keep the game from starting.</summary>
    static void Notify(Action? listeners)
    {
        try
        {
            listeners?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error("a startup listener of the merge game failed", e);
        }
    }

    static DateTime DateOf(long timestamp) => MGTime.TimestampToDateTime(timestamp).Date;

    /// <summary>Parses comma-separated numbers, skipping invalid ones.</summary>
    static List<int> ParseNumbers(string text) =>
        [.. text.Split(',')
            .Select(static part => int.TryParse(part, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
                ? number
                : (int?)null).OfType<int>()];
}
