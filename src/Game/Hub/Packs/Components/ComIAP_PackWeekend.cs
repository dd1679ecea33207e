using master;
using time;

namespace Snarvel;

/// <summary>The weekend pack: two days from Saturday on, and once a weekend.</summary>
public sealed class ComIAP_PackWeekend : IIAPComponent
{
    const string FILE_PACK_WEEKEND = "pack_weekend.aic";

    public AbsIAPManager iapManager = null!;
    public DataPackWeekend data = new();

    /// <summary>Unix milliseconds, and how many the window is long.</summary>
    public long TimeStart => data.timeStart;
    public long TimeActive => 2 * MGTime.Day;

    /// <summary>The window is open, whether the pack was bought in it or not.</summary>
    public bool IsOpen => MGTime.Clock() is var now && TimeStart <= now && now <= TimeStart + TimeActive;

    public void Initialized(AbsIAPManager iapManager)
    {
        this.iapManager = iapManager;
        loadData();
    }

    public void loadData() =>
        data = DataFolder.Has(FILE_PACK_WEEKEND) ? SaveLoadUtil.LoadData<DataPackWeekend>(FILE_PACK_WEEKEND, false, TypeSave.Encryption) ?? new() : new();

    public void saveData() => SaveLoadUtil.SaveData(data, FILE_PACK_WEEKEND, false, TypeSave.Encryption);

    /// <summary>Opens the window that began at this time of day on the latest Saturday.</summary>
    public void ActivePack()
    {
        data.timeStart = MGTime.StartOfWeek(MGTime.Clock(), DayOfWeek.Saturday);
        saveData();
    }

    public bool IsPackActive() => iapManager.IsActive(PackType.WeekendPack) && IsOpen;
    public bool IsPurchase() => data.timeEventPurchase.Contains(TimeStart);

    public void AddPurchase()
    {
        data.timeEventPurchase.Add(TimeStart);
        saveData();
    }
}
