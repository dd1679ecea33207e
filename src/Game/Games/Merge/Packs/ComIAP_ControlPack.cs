using master;
using time;

/// <summary>
/// Decides when the merge game's offers are due, by counting the opportunities to show them, and rotates its booster packs.
/// </summary>
public sealed class ComIAP_ControlPack : IIAPComponent
{
    const long BoosterPackTurn = 30 * MGTime.Minute;

    static readonly PackType[] boosterPacks = [PackType.BombPack, PackType.ClearFruitPack, PackType.UpgradeFruitPack, PackType.ShakePack];

    public AbsIAPManager iapManager = null!;

    public int loopShowPack => ConfigManager.Instance!.GetPackShowFrequency();
    public int loopShowAds => ConfigManager.Instance!.GetPackAdsShowFrequency();
    public int loopShowBooster => ConfigManager.Instance!.GetPackBoosterShowFrequency();

    /// <summary>Unix milliseconds.</summary>
    public static long lastTimeActivePackBooster
    {
        get => Prefs.GetLong("last_time_active_pack_booster");
        set => Prefs.SetLong("last_time_active_pack_booster", value);
    }

    public static PackType lastPackBoosterActive
    {
        get => (PackType)Prefs.GetInt("last_pack_booster_active", (int)PackType.BombPack);
        set => Prefs.SetInt("last_pack_booster_active", (int)value);
    }

    public void Initialized(AbsIAPManager iapManager) => this.iapManager = iapManager;

    public void ActiveSpecialPack()
    {
        iapManager.ActivePack(PackType.SpecialPack);
        if (iapManager.GetNumOfPurchase(PackType.SuperPack) >= 1) iapManager.ActivePack(PackType.SuperPack);
    }

    public void CountShowPack(int value) => Count(PackType.SpecialPack, loopShowPack, value);
    public void CountShowPackAds(int value) => Count(PackType.RemoveAdsFull, loopShowAds, value);
    public void CountShowPackBooster(int value, PackType packType) => Count(packType, loopShowBooster, value);
    public void ResetCountShowPack() => Prefs.SetInt(KeyOf(PackType.SpecialPack), 0);

    public bool CheckShowPack() => IsDue(PackType.SpecialPack, loopShowPack);
    public bool CheckShowPackAds() => IsDue(PackType.RemoveAdsFull, loopShowAds);
    public bool CheckShowPackBooster(PackType packType) => IsDue(packType, loopShowBooster);

    public int getNumOfShowPack(PackType packType) => Prefs.GetInt(KeyOf(packType));
    public void countShowPack(PackType packType, int value) => Prefs.SetInt(KeyOf(packType), getNumOfShowPack(packType) + value);

    /// <summary>
    /// Returns whether it is this booster pack's turn. The next pack follows after half an hour, or once this one has expired.
    /// </summary>
    public bool IsActivePackBooster(PackType packType)
    {
        var now = MGTime.Clock();
        if (now - lastTimeActivePackBooster >= BoosterPackTurn || !iapManager.IsActive(lastPackBoosterActive))
        {
            var active = Array.FindAll(boosterPacks, iapManager.IsActive);
            if (active.Length == 0) return false;
            var next = Array.FindIndex(active, static pack => pack != lastPackBoosterActive);
            Prefs.Atomically(() =>
            {
                lastPackBoosterActive = active[Math.Max(next, 0)];
                lastTimeActivePackBooster = now;
            });
        }
        return packType == lastPackBoosterActive && iapManager.IsActive(packType);
    }

    /// <summary>Adds to a count, but stops at the next multiple of its interval, so that no offer is skipped.</summary>
    void Count(PackType packType, int loop, int value) =>
        countShowPack(packType, loop < 1 ? value : Math.Min(value, loop - getNumOfShowPack(packType) % loop));

    /// <summary>Returns whether an offer is due. Without an interval, it always is.</summary>
    bool IsDue(PackType packType, int loop) => loop < 1 || getNumOfShowPack(packType) % loop == 0;

    static string KeyOf(PackType packType) => "count_show_pack_" + packType;
}
