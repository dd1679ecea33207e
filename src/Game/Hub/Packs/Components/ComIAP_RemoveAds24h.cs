using duzero.sdk;
using master;
using time;

/// <summary>The pack that removes ads for a day.</summary>
public sealed class ComIAP_RemoveAds24h : IIAPComponent
{
    const string File = "data_pack_remove_ads_24h.ckw";
    const int Hours = 24;

    public DataPackRemoveAds24h? data;

    public AbsIAPManager iapManager { get; private set; } = null!;

    public void Initialized(AbsIAPManager iapManager)
    {
        this.iapManager = iapManager;
        loadData();
    }

    /// <summary>Loads the record, and applies a purchase that is still pending.</summary>
    public void loadData()
    {
        if (data != null) return;
        data = DataFolder.Has(File)
            ? SaveLoadUtil.LoadData<DataPackRemoveAds24h>(File, isCacheStream: true, TypeSave.Encryption) ?? new()
            : new();
        var now = MGTime.Clock();
        if (data.time_purchase + MGTime.Day < now || data.time_purchase >= now) return;
        Prefs.Atomically(() =>
        {
            AdsHelper.setRemoveAds((int)AdsHelper.Removal.Timed, Hours, (int)(data.time_purchase / 1000));
            data.time_purchase = 0;
            SaveLoadUtil.SaveData(data, File, isCacheStream: true, TypeSave.Encryption);
        });
    }

    /// <summary>Returns false while ads are already removed, which makes the pack useless.</summary>
    public bool IsActive() => !IsRemoveAdsFull();

    public bool IsRemoveAdsFull() => AdsHelper.isRemoveAds(0);
}
