using System.Globalization;
using duzero.sdk;
using time;

// What happens each time the game is opened.
public partial class GameManager
{
    const int DaysOfLoginCycle = 7;

    /// <summary>Whether the game was opened for the first time today.</summary>
    public bool isNewDay;

    public static List<int> CollapseSystem { get; private set; } = [];
    public static List<int> NewFruitSystem { get; private set; } = [];

    static int FirstClaimBooster { get => Prefs.GetInt("first_claim_boosters"); set => Prefs.SetInt("first_claim_boosters", value); }

    static long Now => MGTime.Clock();

    void Initialize()
    {
        TrackingController.Played = static () => ((int)GameMode, CurrentLevel);
        dataManager.Initialize();
        UIManager.Initialize();
        Tell(GameEvent.OnStartGame);
        GreetNewDay(dataManager.userData);
        Ready();
        AdsHelperWrapper.ShowGameBanner();
    }

    void GreetNewDay(PlayerData player)
    {
        if (DateOf(Now) <= DateOf(player.lastTimeLogin)) return;
        player.lastTimeLogin = Now;
        if (player.firstTimeJoinGame <= 0) player.firstTimeJoinGame = Now;
        dataManager.SaveData();
        Tell(GameEvent.OnNewDay);
    }

    void Ready()
    {
        CollapseSystem = Numbers(PlayerPrefsUtil.CF_CollapseBanner);
        NewFruitSystem = Numbers(PlayerPrefsUtil.CF_NewFruitMerge);
        Prefs.Together(() =>
        {
            GiveFirstBoosters();
            CountDays();
            DataManager.SectionLogin++;
            WeeklyMissionStore.KeepWeek(WeeklyMissionScreen.Sets);
        });
        LogEventHub.Log(LogEvent.game_open);
        if (isOnEditMode) PlayEditMode();
        // No level lasts long enough to make the fruit that this mission asks for.
        else if (DataMissionGet.Wanted == EMission.Game_Merge_Pimb_9) PlayClassicMode(0);
        else BackToMenu();
        OnLoadingCompleted?.Invoke();
    }

    static void GiveFirstBoosters()
    {
        if (DataManager.CF_ModeNavigation == 0 || FirstClaimBooster != 0) return;
        FirstClaimBooster = 1;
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
        DataManager.DailyLogin = DataManager.DailyLogin % DaysOfLoginCycle + 1;
    }

    /// <summary>Calls listeners. One that throws must not keep the game from starting.</summary>
    static void Tell(Action? listeners)
    {
        try
        {
            listeners?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error("a listener failed at the start of the merge game", e);
        }
    }

    static DateTime DateOf(long timestamp) => MGTime.TimestampToDateTime(timestamp).Date;

    /// <summary>Parses comma-separated numbers, skipping invalid ones.</summary>
    static List<int> Numbers(string text) =>
        [.. text.Split(',').Select(static part => int.TryParse(part, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : (int?)null).OfType<int>()];
}
