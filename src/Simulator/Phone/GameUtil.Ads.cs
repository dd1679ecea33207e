namespace Simulator;

sealed partial class GameUtil
{
    const string AdBridge = "GameAdsHelperBridge";

    /// <summary>The phone holds a single app-open ad, whichever ad id was requested.</summary>
    const string AppOpenPlacement = "app_open";

    /// <summary>Number of purposes that the player can consent to, one digit each in the answer.</summary>
    const int Purposes = 10;

    void AddAdFunctions()
    {
        var ads = new PlugInAds(phone, "phone", (delay, adEvent, slot, rule) =>
        {
            if (MessageOf(adEvent, slot, rule) is var (method, text)) phone.Replies.Send(delay, AdBridge, method, text);
        });
        var returnWatch = ReturnWatch.Start(() => phone.Replies.Send(0, AdBridge, "showOpenAd", ""));
        On("configAppOpenAd", (int secondsAway, int _) => { returnWatch.SecondsAway = secondsAway; });
        On("loadAppOpenAd", (string id) =>
        {
            phone.Replies.Send(0, AdBridge, "onAppOpenAdLoad", id);
            ads.Load(AdKind.OpenAd, AppOpenPlacement, id);
        });
        On("isAppOpenAdLoaded", () => ads.IsLoaded(AdKind.OpenAd, AppOpenPlacement));
        On("showAppOpenAd", () => ads.ShowFull(AdKind.OpenAd, AppOpenPlacement));
        On("ShowconsentCMP", (object _, bool _) => phone.Replies.OnGameThread(Script.AnswerSeconds, AskForConsent));
        On("fixBannerBug", () => { });
        On("cbCheckAdErr", () => { });
        On("cfCheckAdErr", (bool _) => { });
    }

    void AskForConsent()
    {
        void Reply(string consent) => phone.Replies.Send(0, AdBridge, "AndroidCBCMP", consent);
        if (!Script.AsksForConsent)
        {
            Reply("");
            return;
        }
        phone.Replies.Send(0, AdBridge, "AndroidCBOnShowCMP", "shown");
        PhoneSheet.Ask("phone_consent", "phone_consent_text", "phone_agree", "phone_decline",
            agreed => Reply(new string(agreed ? '1' : '0', Purposes)));
    }

    static (string Method, string Text)? MessageOf(AdEvent adEvent, AdSlot slot, AdRule rule)
    {
        var ad = $"{slot.AdId};{rule.Network}";
        return adEvent switch
        {
            AdEvent.Loaded => ("onAppOpenAdLoadResult", "1;" + ad),
            AdEvent.LoadFailed => ("onAppOpenAdLoadResult", "0;" + ad),
            AdEvent.ShowFailed => ("onAppOpenAdShowFailed", $"{ad};{rule.Error}"),
            AdEvent.Impression => ("onAppOpenAdImpression", ad),
            AdEvent.Paid => ("onAppOpenAdPaidEvent", FormattableString.Invariant($"{ad};3;{rule.Currency};{rule.PaidValue}")),
            AdEvent.Clicked => ("onAppOpenAdClicked", ad),
            AdEvent.Dismissed => ("onAppOpenAdDismiss", ad),
            _ => null,
        };
    }
}
