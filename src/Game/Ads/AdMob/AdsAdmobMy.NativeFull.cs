namespace duzero.sdk;

// Native ads that fill the screen.
public sealed partial class AdsAdmobMy
{
    public override bool showNativeFull(string placement, float timeDelay, int timeNtDl, bool isHideBtClose, bool isShow2, int timeClose,
        bool isAutoCloseWhenClick, AdCallBack? cb)
    {
        isFullNt2 = isShow2;
        return nativeFull!.Show(placement, delay: null,
            name => Bridge.showNativeFull(name, !isHideBtClose, timeClose, timeNtDl, isAutoCloseWhenClick), cb);
    }

    public override bool showNativeIcFull(string placement, float timeDelay, int timeNtDl, bool isHideBtClose, bool isShow2, int timeClose,
        bool isAutoCloseWhenClick, AdCallBack? cb)
    {
        isFullNt2 = isShow2;
        return nativeIcFull!.Show(placement, delay: null,
            name => Bridge.showNativeIcFull(name, !isHideBtClose, timeClose, timeNtDl, isAutoCloseWhenClick), cb);
    }

    // The network doesn't serve native ads inside the game's own screens.
    public override bool showNative(string placement, AdsNativeObject ad, bool isRefresh, AdCallBack? cb) => Refuse(cb);

    void CountNativeFullClick() => FIRhelper.logEvent(isFullNt2 ? "show_ads_full2_nt_click" : "show_ads_full_nt_click");

    /// <summary>Counts an impression and returns the value to report: only a fraction for a second ad and for one on the splash.</summary>
    long CountNativeFull(string label, string placement, AdReport report)
    {
        advhelper.setEcpmNtFull4Fb(report.Value / 1000);
        if (isFullNt2) return ReduceValue(report.Placement, FIRhelper.perPostAdsNtFull2);
        Count(report, "show_ads_total_imp", "show_ads_full_imp", "show_ads_full_imp_0_nt");
        return placement == PLFullSplash ? ReduceValue(placement, FIRhelper.perPostAdsNtSplash) : report.Value;

        long ReduceValue(string name, float fraction)
        {
            var value = (long)(report.Value * fraction);
            Log.Info(FormattableString.Invariant($"mysdk: ads full {label} {name} admobmy onpaid v={value} perpost={fraction}"));
            return value;
        }
    }
}
