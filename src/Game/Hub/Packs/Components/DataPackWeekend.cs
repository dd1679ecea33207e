namespace Snarvel;

/// <summary>Start of the current weekend's window, and of those in which the pack was bought, in Unix milliseconds.</summary>
public sealed class DataPackWeekend
{
    public long timeStart;
    public List<long> timeEventPurchase = [];
}
