/*
 * Turns the text messages about the app-open ad into calls to `AdsHelper` and `FIRhelper`. Each
 * handler splits its text at ';' and matches the fields by position; extra fields at the end are
 * ignored. The two handlers that end an ad also call `EndPause`, whatever the text holds.
 */
using System.Globalization;
using duzero.sdk;

/// <summary>Reports from the phone's own app-open ad. The fields of a message are separated by ';'.</summary>
public sealed partial class GameAdsHelperBridge
{
    const string Format = "openad";
    const string Mediation = "admob";

    static string Placement => SDKManager.Instance.OrNull()?.currPlacement ?? AdsBase.PLOpenDefault;

    /// <summary>
    /// `Split` returns at least one field, so an empty text reports an empty ID instead of failing.
    /// </summary>
    static void onAppOpenAdLoad(string text) => AdsHelper.onAdLoad(Placement, Format, text.Split(';')[0], Mediation);

    static void onAppOpenAdLoadResult(string text)
    {
        if (text.Split(';') is [var result, var id, var source, ..])
            AdsHelper.onAdLoadResult(Placement, Format, id, Mediation, FIRhelper.getAdsourceAdmob(source), result == "1");
    }

    static void onAppOpenAdPaidEvent(string text)
    {
        // With "a;b;c;USD;2500000", the ID is "a", the source "b", the currency "USD" and the
        // value 2500000; the third field is skipped. Fewer than five fields report nothing.
        if (text.Split(';') is not [var id, var source, _, var currency, var value, ..]) return;
        long.TryParse(value, CultureInfo.InvariantCulture, out var amount);
        source = FIRhelper.getAdsourceAdmob(source);
        FIRhelper.logEvent("show_ads_full_open");
        FIRhelper.logEvent("show_ads_full_resume");
        FIRhelper.logEvent("show_ads_full_imp_0_oad");
        FIRhelper.logEventAdsPaidAdmob(Placement, Format, source, id, amount, amount, currency);
        AdsHelper.onAdImpresstion(Placement, id, Format, Mediation, source, amount / 1_000_000_000f, amount);
    }

    static void onAppOpenAdClicked(string text)
    {
        // A click still counts when fields are missing; it is then reported with an empty ID and
        // source.
        var (id, source) = text.Split(';') is [var first, var second, ..] ? (first, FIRhelper.getAdsourceAdmob(second)) : ("", "");
        AdsHelper.onAdClick(Placement, Format, Mediation, source, id);
    }

    static void onAppOpenAdShowFailed(string text)
    {
        // Comes before the parsing, so a malformed message can't leave the game paused.
        EndPause();
        if (text.Split(';') is [var id, var source, var reason, ..])
            AdsHelper.onAdShowEnd(Placement, Format, Mediation, FIRhelper.getAdsourceAdmob(source), id, false, reason);
    }

    static void onAppOpenAdDismiss(string text)
    {
        EndPause();
        if (text.Split(';') is [var id, var source, ..])
            AdsHelper.onAdShowEnd(Placement, Format, Mediation, FIRhelper.getAdsourceAdmob(source), id, true, "");
    }
}
