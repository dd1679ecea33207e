namespace duzero.sdk;

/// <summary>Ad reports. This build neither stores nor sends them.</summary>
public sealed partial class LogEventManager
{
    public void LogAdLoad(string ad_format, string ad_platform, string ad_network, string position, bool is_load, float load_time) { }
    public void LogAdsRevenue(string ad_format, string position, string ad_network, string ad_platform, float ad_value) { }
    public void LogAdClick(string ad_format, string ad_platform, string ad_network, string position) { }
    public void LogAdsShow(string position, string ad_format, string ad_platform, string ad_network, bool is_show, string reason,
        float duration)
    { }
}
