namespace PimbrelMain;

public sealed partial class RewardTime
{
    const string Key = "SetSkin";

    /// <summary>The player's saved chain, which stays the same if the table changes; null before the first start.</summary>
    public static DataRewardTime? Stored =>
        master.MasterHelper.JsonDeserialize<DataRewardTime>(Prefs.GetString(Key)) is { rewardTime.Count: > 0 } stored ? stored : null;

    /// <summary>Index of the step that is ready but not claimed yet; -1 if there is none.</summary>
    static int ReadyStep
    {
        get => Prefs.GetInt("RewardTimeReady", -1);
        set => Prefs.SetInt("RewardTimeReady", value);
    }

    /// <summary>The costume of the next finished chain: the first that was not given and that the player doesn't own yet.</summary>
    SkinInRewardTime? NextSkin =>
        Skins.Find(s => !s.done && !IsOwned(s)) ?? Skins.Find(static s => !s.done) ?? Skins.FirstOrDefault();

    SkinInRewardTime? LastSkin => lastGrantedSkin ?? Skins.FindLast(static s => s.done) ?? Skins.FirstOrDefault();

    SkinInRewardTime? lastGrantedSkin;

    List<SkinInRewardTime> Skins => dataRewardTime.skinInRewardTime;

    void Store()
    {
        Prefs.SetString(Key, Json.Write(dataRewardTime));
        Prefs.Save();
    }

    void GrantSkin(SkinInRewardTime? skin)
    {
        if (skin == null) return;
        UIManager.Instance?.ShopSkin.SetDoneSkinInData(skin.nameSkinRewardTime);
        skin.done = true;
        lastGrantedSkin = skin;
    }

    static bool IsOwned(SkinInRewardTime skin) => UIManager.Instance?.ShopSkin.IsOwned(skin.nameSkinRewardTime) ?? false;
}
