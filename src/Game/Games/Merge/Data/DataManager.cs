using System.Globalization;
using duzero.sdk;
using Merge;

/// <summary>Saved data of the merge game. Hammers and tickets belong to the hub.</summary>
public sealed class DataManager : Singleton<DataManager>
{
    const int InitialHearts = 5;

    static readonly DataTypeResource gold = new(RES_type.GOLD), heart = new(RES_type.HEART);
    static Dictionary<string, string>? userDicDataPref;

    public required ItemObjectContainerSO itemObjectContainer, boosterContainer;
    public ItemObjectContainerSO avatarContainer = new();
    public PlayerData userData = new();

    bool hasRegisterEvent;

    static DataManager() => Statics.OnReset(static () =>
    {
        OnAddHeart = null;
        OnAddCoin = null;
        OnAddTicket = null;
        OnAddHammer = null;
        userDicDataPref = null;
    });

    // Raised with the old balance, the new one, and the seconds that a counter should wait before showing it.
    public static event Action<int, int, float>? OnAddHammer, OnAddTicket, OnAddCoin, OnAddHeart;

    /// <summary>Holds the balances that all games share.</summary>
    static PimbrelMain.Manager Wallet => PimbrelMain.Manager.Instance;

    public static int Level => GameRes.GetLevel(Level_type.Adventure);
    public static int LevelClassic => GameRes.GetLevel(Level_type.Classic);
    public static int Coin => GameRes.GetRes(gold, Prefs.GetInt("user_Coin"));
    public static int Heart => GameRes.GetRes(heart, InitialHearts);
    public static int BuildingHammer => Wallet.GetHeart();
    public static int Ticket => Wallet.GetTicket();

    public static int HighScoreClassicMode
    {
        get => Prefs.GetInt("classic_mode_high_score");
        set => Prefs.SetInt("classic_mode_high_score", value);
    }

    public static int DayInstall { get => Prefs.GetInt(PrefKeys.InstallDay); set => Prefs.SetInt(PrefKeys.InstallDay, value); }
    public static int DayLogin { get => Prefs.GetInt(PrefKeys.LoginDay); set => Prefs.SetInt(PrefKeys.LoginDay, value); }

    /// <summary>Current day of the weekly login cycle, 1 to 7.</summary>
    public static int DailyLogin { get => Prefs.GetInt("daily_login", 1); set => Prefs.SetInt("daily_login", value); }

    /// <summary>How many times the game has been opened.</summary>
    public static int SectionLogin { get => Prefs.GetInt(PrefKeys.SessionCount); set => Prefs.SetInt(PrefKeys.SessionCount, value); }

    public static long FirstTimeJoinGame
    {
        get => Prefs.GetLong("first_time_join_game");
        set => Prefs.SetLong("first_time_join_game", value);
    }

    public static long LastTimeJoinGame { get => Prefs.GetLong("last_time_join_game"); set => Prefs.SetLong("last_time_join_game", value); }
    public static string access_token { get => Prefs.GetString(PrefKeys.AccessToken); set => Prefs.SetString(PrefKeys.AccessToken, value); }
    public static string UserId { get => Prefs.GetString("user_id"); set => Prefs.SetString("user_id", value); }

    /// <summary>If not 0, no level is timed.</summary>
    public static int CF_EnableTime => Prefs.GetInt("cf_enable_time");

    /// <summary>If not 0, every booster is unlocked from the start.</summary>
    public static int CF_ModeNavigation => Prefs.GetInt("cf_mode_nav");

    /// <summary>The player's name, generated if there is none yet.</summary>
    public string PlayerName
    {
        get
        {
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

    public void Initialize() => AdsHelper.CBShowFullGift += CountAd;

    public void SaveData()
    {
        // Stored pairs that haven't been loaded yet stay as they are.
        if (userDicDataPref != null || userData.prefData == "") userData.prefData = Json.Write(userDicDataPref);
        Prefs.SetString("user_data", Json.Write(userData));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        LoadData();
        if (hasRegisterEvent) return;
        hasRegisterEvent = true;
        GameEvent.OnReceiveResource += OnReceiveResource;
    }

    protected override void OnDestroy()
    {
        GameEvent.OnReceiveResource -= OnReceiveResource;
        AdsHelper.CBShowFullGift -= CountAd;
        base.OnDestroy();
    }

    /// <summary>Loads the player's record. One that can't be read is treated as missing.</summary>
    void LoadData()
    {
        var stored = Prefs.GetString("user_data");
        if (stored != "" && Json.TryRead(stored, "the merge game's player record", out PlayerData? loaded) && loaded != null)
            userData = loaded;
    }

    static void CountAd(int kind)
    {
        if (kind is 1 or 2) AdsHelperWrapper.countShowFull++;
    }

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

    public void AddCoin(int amount, string location, float delay) =>
        Add(Coin, amount, _ => GameRes.AddRes(gold, amount, location, isLog: true), delay, OnAddCoin, "gold_change");

    public void AddHeart(int amount, string location, float delay) =>
        Add(Heart, amount, _ => GameRes.AddRes(heart, amount, location, isLog: true), delay, OnAddHeart, "heart_change");

    public void IncreaseHeart(int amount) => AddHeart(amount, "", 0);

    public void DecreaseHeart(int amount)
    {
        AddHeart(-amount, "", 0);
        LogEventHub.LogSourceSink(LogEvent.lose_heart, isClaim: false, null, [new(heart, 1)], -1);
    }

    static void Add(int previous, int amount, Action<int> save, float delay, Action<int, int, float>? changed, string topic)
    {
        var balance = Math.Max(0, previous + amount);
        save(balance);
        changed?.Invoke(previous, balance, delay);
        master.Observer.Notify(topic, balance, isForce: true);
    }

    /// <summary>Loads the key-value pairs inside the player's record. Until then, they read as missing and can't be changed.</summary>
    public void ReloadPref()
    {
        Log.Info("Reload");
        userDicDataPref = userData.prefData is "" or "null" ? [] : Json.Read<Dictionary<string, string>>(userData.prefData);
    }

    public string GetString(string key, string defaultValue) => userDicDataPref?.GetValueOrDefault(key) ?? defaultValue;

    public int GetInt(string key, int defaultValue) =>
        int.TryParse(userDicDataPref?.GetValueOrDefault(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value)
            ? value
            : defaultValue;

    public void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetString(string key, string value)
    {
        if (userDicDataPref == null) return;
        userDicDataPref[key] = value;
        SaveData();
    }

    /// <summary>Saves the rewards of a pack in one step, then shows them. The callback runs when they have been shown.</summary>
    void OnReceiveResource(ETypeReceiveGiftt typePopup, string location, Action? onClose, DataResource[] resources)
    {
        if (resources is not { Length: > 0 }) return;
        Prefs.Atomically(() =>
        {
            foreach (var resource in resources) Grant(resource, location);
        });
        if (location != "") LogEventHub.LogSourceSink(location, isClaim: true, resources, null, -1);
        if (typePopup == ETypeReceiveGiftt.none) onClose?.Invoke();
        else UIManager.Instance!.ShowPopup<PopupReceiveGift>(onClose).VisualShowGift(typePopup, resources);
    }

    void Grant(DataResource resource, string location)
    {
        switch (resource.dataTypeResource.type)
        {
            case RES_type.GOLD: AddCoin(resource.amount, location, 0); break;
            case RES_type.TICKET: AddTicket(resource.amount, "", 0); break;
            case RES_type.BUILDING_HAMMER: AddHammer(resource.amount, "", 0); break;
            case RES_type.BOOSTER: BoosterStock.Change((EBoosterType)resource.dataTypeResource.id, resource.amount, location); break;
        }
    }
}
