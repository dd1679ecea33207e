/*
 * Gives code that reports ad events a single component to call, found through the static Instance.
 * Its reporting methods have empty bodies, so a call changes nothing.
 */
namespace duzero.sdk;

/// <summary>Structured event records. Those of ads are kept nowhere and sent nowhere in this build.</summary>
public sealed class LogEventManager : Component
{
    public static LogEventManager? Instance { get; private set; }

    public void LogAdLoad(string ad_format, string ad_platform, string ad_network, string position, bool is_load, float load_time) { }
    public void LogAdsRevenue(string ad_format, string position, string ad_network, string ad_platform, float ad_value) { }
    public void LogAdClick(string ad_format, string ad_platform, string ad_network, string position) { }
    public void LogAdsShow(string position, string ad_format, string ad_platform, string ad_network, bool is_show, string reason, float duration) { }

    /// <summary>
    /// The first component created stays registered; a later one leaves Instance unchanged.
    /// </summary>
    protected override void OnCreate() => Instance ??= this;

    protected override void OnDestroy()
    {
        // Destroying a duplicate must not unregister the component that callers still use.
        if (Instance == this) Instance = null;
    }
}
