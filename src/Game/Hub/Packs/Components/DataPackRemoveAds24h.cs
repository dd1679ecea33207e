/// <summary>When a day without ads was bought, in Unix milliseconds; 0 when none waits to be applied.</summary>
public class DataPackRemoveAds24h
{
    public long time_purchase;
}
