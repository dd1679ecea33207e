namespace Snarvel;

/// <summary>The present weekend's begin, and the begins of those in which the pack was bought, in Unix milliseconds.</summary>
public class DataPackWeekend
{
    public long timeStart;
    public List<long> timeEventPurchase = [];
}
