using duzero.sdk;

public partial class DataManager
{
    const int InitialHearts = 5;

    static readonly DataTypeResource gold = new(RES_type.GOLD), heart = new(RES_type.HEART);

    /// <summary>Raised with the old balance, the new one, and the seconds that a counter should wait before showing it.</summary>
    public static event Action<int, int, float>? OnAddHammer, OnAddTicket, OnAddCoin, OnAddHeart;

    /// <summary>Holds the balances that all games share.</summary>
    static PimbrelMain.Manager Wallet => PimbrelMain.Manager.Instance;

    public static int Level => GameRes.GetLevel(Level_type.Adventure);
    public static int LevelClassic => GameRes.GetLevel(Level_type.Classic);
    public static int Coin => GameRes.GetRes(gold, Prefs.GetInt("user_Coin"));
    public static int Heart => GameRes.GetRes(heart, InitialHearts);
    public static int BuildingHammer => Wallet.GetHeart();
    public static int Ticket => Wallet.GetTicket();

    public void IncreaseLevel() => GameRes.IncreaseLevel(Level_type.Adventure);

    /// <summary>
    /// Saves all that a won level earns, in one step. Counters show the hammers only after the win screen has presented them.
    /// </summary>
    public void SaveWin(int hammers) => Prefs.Atomically(() =>
    {
        const float winScreenTime = 2.5f;
        IncreaseLevel();
        DataMissionGet.Count(EMission.Game_Merge_Level);
        WeeklyMissionController.StaticUpdateMissionProgress(WeeklyMissionEnum.Hammer, hammers);
        AddHammer(hammers, "win", winScreenTime);
    });

    public void AddHammer(int amount, string location, float delay) =>
        Add(BuildingHammer, amount, Wallet.SetHeart, delay, OnAddHammer, "hammer_change");

    public void AddTicket(int amount, string location, float delay) =>
        Add(Ticket, amount, Wallet.SetTicket, delay, OnAddTicket, "ticket_change");

    public void AddCoin(int amount, string location, float delay) => Add(gold, Coin, amount, location, delay, OnAddCoin, "gold_change");
    public void AddHeart(int amount, string location, float delay) =>
        Add(heart, Heart, amount, location, delay, OnAddHeart, "heart_change");
    public void IncreaseHeart(int amount) => AddHeart(amount, "", 0);

    public void DecreaseHeart(int amount)
    {
        AddHeart(-amount, "", 0);
        LogEventHub.LogSourceSink(LogEvent.lose_heart, false, null, [new(heart, 1)], -1);
    }

    static void Add(int previous, int amount, Action<int> save, float delay, Action<int, int, float>? changed, string topic)
    {
        var balance = Math.Max(0, previous + amount);
        save(balance);
        Notify(previous, balance, delay, changed, topic);
    }

    static void Add(DataTypeResource kind, int previous, int amount, string location, float delay, Action<int, int, float>? changed,
        string topic)
    {
        GameRes.AddRes(kind, amount, location, true);
        Notify(previous, Math.Max(0, previous + amount), delay, changed, topic);
    }

    static void Notify(int previous, int balance, float delay, Action<int, int, float>? changed, string topic)
    {
        changed?.Invoke(previous, balance, delay);
        master.Observer.Notify(topic, balance, true);
    }
}
