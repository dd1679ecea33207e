using System.Globalization;
using Platform;

namespace duzero.sdk;

// Remote settings: fetched once per run, then applied over the built-in ones section by section. At the first invalid value, the rest is
// skipped. Settings applied before it remain in effect, and the next start reads them from the preferences.
public sealed partial class FIRhelper
{
    /// <summary>1 once this run's remote settings have been fetched.</summary>
    public static int isFetchConfig;

    /// <summary>Settings whose names lack the prefix "cf_" of the others.</summary>
    static readonly HashSet<string> tuningKeys =
    [
        "ABtestLevel", "ScoreIncrease", "CountInMapChallenge", "checkShowMinigames", "checkUnlockAllMinigames", PrefKeys.BonusTimes,
        PrefKeys.AdBoards, PrefKeys.OwnBanners,
    ];

    /// <summary>Raised after remote settings have been applied.</summary>
    public static event Action? CBGetconfig;

    async Task fetchDataConfig()
    {
        tStartFetch = SdkUtil.SteadyMilis();
        logTime4Firebase("init", tStartFetch - t4tLoadrm);
        var status = await RemoteConfig.Service.Fetch();
        if (IsDestroyed) return;
        Log.Info("mysdk: fir fetchRemote");
        if (status != "Success")
        {
            Log.Info("mysdk: fir FetchAsync was unsuccessful LastFetchStatus:" + status);
            return;
        }
        Log.Info("mysdk: fir fetchRemote1");
        await RemoteConfig.Service.Activate();
        if (IsDestroyed) return;
        Log.Info("mysdk: fir Remote data loaded and ready for use");
        logTime4Firebase("init_fetch", SdkUtil.SteadyMilis() - t4tLoadrm);
        logTime4Firebase("rm_fetch", SdkUtil.SteadyMilis() - tStartFetch);
        parserConfig();
        CBGetconfig?.Invoke();
        Log.Info("mysdk: fir fetchRemote 2=" + status);
    }

    public void parserConfig()
    {
        Log.Info("mysdk: fir parserConfig0");
        isFetchConfig = 1;
        try
        {
            if (Remote.Has("map_media_source", out var sources)) AppsFlyerHelperScript.Instance!.mapNewMediaSource(sources);
            var changed = ReadAdProfiles();
            changed |= ReadSecondAds();
            changed |= ReadDefaultIds();
            changed |= ReadPlacements();
            changed |= ReadFloors();
            MirrorTestKeys();
            if (changed) AdsHelper.Instance!.configWithRegion(true);
            parserPromo();
            parserUpdateGame();
            parserMoregame();
            parserCfGame();
            FIRParserOtherConfig.parserInGameConfig();
            Log.Info("mysdk: fir parserConfig1");
        }
        catch (Exception e)
        {
            Log.Error("mysdk: fir ex=" + e);
        }
    }

    public static string FirConfigGet(string key, string vdef) => isFetchConfig == 1 && Remote.Has(key, out var text) ? text : vdef;
    public static long FirConfigGet(string key, long vdef) =>
        isFetchConfig == 1 && Remote.Has(key, out var text) ? long.Parse(text, CultureInfo.InvariantCulture) : vdef;
    public static double FirConfigGet(string key, double vdef) =>
        isFetchConfig == 1 && Remote.Has(key, out var text) ? double.Parse(text, CultureInfo.InvariantCulture) : vdef;

    /// <summary>Copies the remote values of A/B tests to the preferences. Their keys come from a remote list.</summary>
    static void MirrorTestKeys()
    {
        if (Remote.Has(PrefKeys.TestKeys, out var list)) LogEventManager.SetABTestKey(list);
        foreach (var key in LogEventManager.ABTestKeys ?? [])
        {
            // The list comes from outside, and must not overwrite balances or other player data.
            if (!key.StartsWith("cf_", StringComparison.Ordinal) && !tuningKeys.Contains(key))
                Log.Warn("mysdk: fir unknown setting: " + key);
            else if (Remote.Has(key, out var value))
                Prefs.SetString(key, value);
        }
    }
}
