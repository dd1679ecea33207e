using System.Globalization;

namespace duzero.sdk;

// Receives the loads, shows, clicks and revenue of all networks, and reports them to analytics.
public sealed partial class AdsHelper
{
    static readonly Dictionary<string, long> dicforTimeLoad = [];
    static readonly Dictionary<string, long> dicforTimeShow = [];
    static readonly char[] idSeparators = [',', ';', '#'];

    public static void onAdLoad(string placement, string adFormat, string adUnitId, string mediation)
    {
        Log.Info($"mysdk: ads onAdLoad pl={placement} adformat={adFormat} adplatform={mediation} id={adUnitId}");
        StartTimer(dicforTimeLoad, $"{adFormat}_{mediation}_{adUnitId}", "onAdLoad");
    }

    public static void onAdLoadResult(string placement, string adFormat, string adUnitId, string mediation, string adNetwork,
        bool loadResult)
    {
        var time = StopTimer(dicforTimeLoad, $"{adFormat}_{mediation}_{adUnitId}", "onAdLoadResult");
        if (placement == AdsBase.PLFullSplash)
        {
            var isCallShowSplash = SDKManager.Instance is { isCallShowSplash: true } ? 1 : 0;
            var result = loadResult ? "t" : "f";
            var values = $"{adFormat}_{BuiltInFullFlag(adUnitId)}_{Instance?.isNtfullNewId ?? 0}_{isCallShowSplash}_{result}";
            FIRhelper.logEvent("splash_load_" + values);
            Log.Info("mysdk: ads splash load: " + values);
        }
        LogEventManager.Instance?.LogAdLoad(adFormat, mediation, adNetwork, placement, loadResult, time / 1000f);
        Log.Info($"mysdk: ads onAdLoadResult pl={placement} adformat={adFormat} adplatform={mediation} "
            + $"net={adNetwork} id={adUnitId} loadResult={loadResult} t={time}");
    }

    public static void onAdImpresstion(string placement, string adUnitId, string adFormat, string mediation, string adNetwork,
        float revalue, long originMicro)
    {
        LogEventManager.Instance?.LogAdsRevenue(adFormat, placement, adNetwork, mediation, revalue);
        if (placement == AdsBase.PLFullSplash) FIRhelper.logEvent($"splash_imp_{adFormat}_{BuiltInFullFlag(adUnitId)}");
        Log.Info(string.Create(CultureInfo.InvariantCulture,
            $"mysdk: ads onAdImpresstion pl={placement} adformat={adFormat} adplatform={mediation} "
            + $"net={adNetwork} id={adUnitId} va={revalue} originva={originMicro}"));
    }

    /// <summary>Reports a click. Can be called from any thread.</summary>
    public static void onAdClick(string placement, string adFormat, string mediation, string adNetwork, string adUnitId)
    {
        LogEventManager.Instance?.LogAdClick(adFormat, mediation, adNetwork, placement);
        Log.Info($"mysdk: ads onAdClickAd pl={placement} adformat={adFormat} adplatform={mediation} net={adNetwork} id={adUnitId}");
    }

    public static void onAdShowStart(string placement, string adFormat, string mediation, string adUnitId)
    {
        Log.Info($"mysdk: ads onAdShowStart pl={placement} adformat={adFormat} adplatform={mediation} id={adUnitId}");
        StartTimer(dicforTimeShow, $"{placement}_{adFormat}_{mediation}", "onAdShowStart");
    }

    public static void onAdShowEnd(string placement, string adFormat, string mediation, string adNetwork, string adUnitId, bool isShow,
        string resion)
    {
        var time = StopTimer(dicforTimeShow, $"{placement}_{adFormat}_{mediation}", "onAdShowEnd");
        LogEventManager.Instance?.LogAdsShow(placement, adFormat, mediation, adNetwork, isShow, resion, time / 1000f);
        Log.Info($"mysdk: ads onAdShowEnd pl={placement} adformat={adFormat} adplatform={mediation} "
            + $"net={adNetwork} id={adUnitId}-is={isShow} r={resion}, tshow={time}");
        if (placement == AdsBase.PLFullSplash)
            FIRhelper.logEvent($"splash_showend_{adFormat}_{BuiltInFullFlag(adUnitId)}_{Instance?.isNtfullNewId ?? 0}");
    }

    static void StartTimer(Dictionary<string, long> stamps, string key, string caller)
    {
        if (!stamps.TryAdd(key, SdkUtil.SteadyMilis())) LogTimerError(caller, key);
    }

    static long StopTimer(Dictionary<string, long> stamps, string key, string caller)
    {
        if (stamps.Remove(key, out var stamp)) return SdkUtil.SteadyMilis() - stamp;
        LogTimerError(caller, key);
        return 0;
    }

    static void LogTimerError(string caller, string key) => Log.Info($"mysdk: ads {caller} key={key} errrrrrrrrrrrr!!!!!");

    /// <summary>Returns 1 for an id that is built into the game, otherwise 0, as the event names contain it.</summary>
    static int BuiltInFullFlag(string adUnitId) => AdIdsConfig.AdmobPlFullAll.Split(idSeparators).Contains(adUnitId) ? 1 : 0;
}
