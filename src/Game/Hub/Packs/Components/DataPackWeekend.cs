namespace Snarvel;

/// <summary>The saved record of the weekend pack. Times are in Unix milliseconds.</summary>
public sealed class DataPackWeekend
{
    /// <summary>Start of the latest window.</summary>
    public long timeStart;

    /// <summary>Starts of the windows in which the pack was bought.</summary>
    public List<long> timeEventPurchase = [];
}
