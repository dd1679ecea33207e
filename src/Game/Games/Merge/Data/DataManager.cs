using System.Globalization;
using duzero.sdk;

/// <summary>Saved data of the merge game. Hammers and tickets belong to the hub.</summary>
public partial class DataManager : Singleton<DataManager>
{
    public ItemObjectContainerSO itemObjectContainer = new(), boosterContainer = new(), avatarContainer = new();
    public PlayerData userData = new();

    bool hasRegisterEvent;

    static DataManager() => Statics.OnReset(static () =>
    {
        OnAddHammer = OnAddTicket = OnAddCoin = OnAddHeart = null;
        userDicDataPref = null;
    });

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
        userData.prefData = Json.Write(userDicDataPref);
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
        if (stored != "" && Json.TryRead(stored, "the merge game's player record", out PlayerData? loaded)) userData = loaded ?? userData;
    }

    static void CountAd(int kind)
    {
        if (kind is 1 or 2) AdsHelperWrapper.countShowFull++;
    }
}
