/// <summary>When a day without ads was bought, in Unix milliseconds; 0 if no purchase is pending.</summary>
public sealed class DataPackRemoveAds24h
{
    public long time_purchase;
}
