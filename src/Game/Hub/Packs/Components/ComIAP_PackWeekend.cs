using master;
using time;

namespace Snarvel;

/// <summary>The weekend pack: on offer for two days from Saturday, and sold once per weekend.</summary>
public sealed class ComIAP_PackWeekend : IIAPComponent
{
    const string FILE_PACK_WEEKEND = "pack_weekend.aic";

    public DataPackWeekend data = new();

    public AbsIAPManager iapManager { get; private set; } = null!;

    /// <summary>Start of the window in Unix milliseconds.</summary>
    public long TimeStart => data.timeStart;

    /// <summary>Length of the window in milliseconds.</summary>
    public long TimeActive => 2 * MGTime.Day;

    /// <summary>Whether the window is open, even if the pack was already bought in it.</summary>
    public bool IsOpen
    {
        get
        {
            var now = MGTime.Clock();
            return TimeStart <= now && now <= TimeStart + TimeActive;
        }
    }

    public void Initialized(AbsIAPManager iapManager)
    {
        this.iapManager = iapManager;
        loadData();
    }

    public void loadData() =>
        data = DataFolder.Has(FILE_PACK_WEEKEND)
            ? SaveLoadUtil.LoadData<DataPackWeekend>(FILE_PACK_WEEKEND, isCacheStream: false, TypeSave.Encryption) ?? new()
            : new();

    public void saveData() => SaveLoadUtil.SaveData(data, FILE_PACK_WEEKEND, isCacheStream: false, TypeSave.Encryption);

    /// <summary>Opens the window. It starts on the most recent Saturday, which can be today, at the current time of day.</summary>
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
