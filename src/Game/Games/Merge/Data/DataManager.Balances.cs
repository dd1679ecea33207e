using duzero.sdk;

public partial class DataManager
{
    const int FirstHearts = 5;

    static readonly DataTypeResource gold = new(RES_type.GOLD), heart = new(RES_type.HEART);

    /// <summary>Raised with the old balance, the new one, and the seconds that a counter should wait before showing it.</summary>
    public static event Action<int, int, float>? OnAddHammer, OnAddTicket, OnAddCoin, OnAddHeart;

    /// <summary>Holds the balances that all games share.</summary>
    static PimbrelMain.Manager Wallet => PimbrelMain.Manager.Instance;

    public static int Level => GameRes.GetLevel(Level_type.Adventure);
    public static int LevelClassic => GameRes.GetLevel(Level_type.Classic);
    public static int Coin => GameRes.GetRes(gold, Prefs.GetInt("user_Coin"));
    public static int Heart => GameRes.GetRes(heart, FirstHearts);
    public static int BuildingHammer => Wallet.GetHeart();
    public static int Ticket => Wallet.GetTicket();

    public void IncreaseLevel() => GameRes.IncreaseLevel(Level_type.Adventure);

    /// <summary>Saves everything that a won level earns in one step. Counters show the hammers only after the win screen has presented them.</summary>
    public void BankWin(int hammers) => Prefs.Together(() =>
    {
        const float timeOfWinScreen = 2.5f;
        IncreaseLevel();
        DataMissionGet.Count(EMission.Game_Merge_Level);
        WeeklyMissionController.StaticUpdateMissionProgress(WeeklyMissionEnum.Hammer, hammers);
        AddHammer(hammers, "win", timeOfWinScreen);
    });

    public void AddHammer(int amount, string location, float delay) =>
        Add(BuildingHammer, amount, Wallet.SetHeart, delay, OnAddHammer, "hammer_change");

    public void AddTicket(int amount, string location, float delay) =>
        Add(Ticket, amount, Wallet.SetTicket, delay, OnAddTicket, "ticket_change");

    public void AddCoin(int amount, string location, float delay) => Add(gold, Coin, amount, location, delay, OnAddCoin, "gold_change");
    public void AddHeart(int amount, string location, float delay) => Add(heart, Heart, amount, location, delay, OnAddHeart, "heart_change");
    public void IncreaseHeart(int amount) => AddHeart(amount, "", 0);

    public void DecreaseHeart(int amount)
    {
        AddHeart(-amount, "", 0);
        LogEventHub.LogSourceSink(LogEvent.lose_heart, false, null, [new(heart, 1)], -1);
    }

    static void Add(int old, int amount, Action<int> keep, float delay, Action<int, int, float>? changed, string notice)
    {
        var balance = Math.Max(0, old + amount);
        keep(balance);
        Tell(old, balance, delay, changed, notice);
    }

    static void Add(DataTypeResource kind, int old, int amount, string location, float delay, Action<int, int, float>? changed, string notice)
    {
        GameRes.AddRes(kind, amount, location, true);
        Tell(old, Math.Max(0, old + amount), delay, changed, notice);
    }

    static void Tell(int old, int balance, float delay, Action<int, int, float>? changed, string notice)
    {
        changed?.Invoke(old, balance, delay);
        master.Observer.Notify(notice, balance, true);
    }
}
