/*
 * Stores the merge game's balances, login counters and player record through Prefs. Balances
 * aren't held in fields: AddHammer and AddTicket read the current one and pass it to Add, which
 * stores the result, then raises the event and last notifies the observer. The record in userData
 * is held in memory and written as one JSON string, so code that changes a field of it must call
 * SaveData, as PlayerName's setter does.
 */
using System.Globalization;
using duzero.sdk;

/// <summary>What the merge game keeps between plays; hammers and tickets are the hub's.</summary>
public partial class DataManager : Singleton<DataManager>
{
    /// <summary>
    /// Stored balances are found by these exact strings, so changing one would make existing
    /// balances seem lost.
    /// </summary>
    const string HammerKey = "heart";
    const string TicketKey = "teckit";
    const int FirstHammers = 2;

    public ItemObjectContainerSO avatarContainer = new();
    public PlayerData userData = new();

    /// <summary>The old balance, the new one, and how many seconds a counter should wait before it shows it.</summary>
    public static event Action<int, int, float>? OnAddHammer;
    public static event Action<int, int, float>? OnAddTicket;

    /// <summary>
    /// Static events keep their subscribers alive, so a reset has to empty both.
    /// </summary>
    static DataManager() => Statics.OnReset(static () => OnAddHammer = OnAddTicket = null);

    public static int Level => GameRes.GetLevel(Level_type.Adventure);
    public static int LevelClassic => GameRes.GetLevel(Level_type.Classic);
    /// <summary>
    /// Until a balance is stored this gives FirstHammers, so a first AddHammer of 3 goes from 2 to
    /// 5.
    /// </summary>
    public static int BuildingHammer => Prefs.GetInt(HammerKey, FirstHammers);
    public static int Ticket => Prefs.GetInt(TicketKey);

    public static int DayInstall { get => Prefs.GetInt("day_install"); set => Prefs.SetInt("day_install", value); }
    public static int DayLogin { get => Prefs.GetInt("day_login"); set => Prefs.SetInt("day_login", value); }
    public static int SectionLogin { get => Prefs.GetInt("section_login"); set => Prefs.SetInt("section_login", value); }
    public static string access_token { get => Prefs.GetString("access_token"); set => Prefs.SetString("access_token", value); }

    /// <summary>The player's name; who has none is given one.</summary>
    public string PlayerName
    {
        get
        {
            // Reading can write: the new name goes through the setter, which saves it. The number
            // is below 100000 but padded to six digits, so 42 gives "user#000042".
            if (string.IsNullOrEmpty(userData.playerName))
                PlayerName = string.Create(CultureInfo.InvariantCulture, $"user#{Dice.Shared.Next(100000):000000}");
            return userData.playerName!;
        }
        set
        {
            userData.playerName = value;
            SaveData();
        }
    }

    public void AddHammer(int amount, string location, float delay) =>
        Add(HammerKey, BuildingHammer, amount, delay, OnAddHammer, "hammer_change");

    public void AddTicket(int amount, string location, float delay) =>
        Add(TicketKey, Ticket, amount, delay, OnAddTicket, "ticket_change");

    public void SaveData() => Prefs.SetString("user_data", Json.Write(userData));

    static void Add(string key, int old, int amount, float delay, Action<int, int, float>? changed, string notice)
    {
        // A negative amount spends. The balance stops at 0, so 3 and -5 give 0, and listeners get
        // that 0 too.
        var balance = Math.Max(0, old + amount);
        Prefs.SetInt(key, balance);
        changed?.Invoke(old, balance, delay);
        master.Observer.Notify(notice, balance, true);
    }
}
