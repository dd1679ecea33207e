namespace Simulator;

sealed partial class GameUtil
{
    const string AdBridge = "GameAdsHelperBridge";

    void AddAdFunctions()
    {
        On("configAppOpenAd", (int _, int _) => { });
        On("loadAppOpenAd", (string _) => { });
        On("isAppOpenAdLoaded", () => false);
        On("showAppOpenAd", () => false);
        On("ShowconsentCMP", (object _, bool _) => phone.Replies.After(Script.AnswerSeconds, () => MainThread.Post(AskForConsent)));
        On("fixBannerBug", () => { });
        On("cbCheckAdErr", () => { });
        On("cfCheckAdErr", (bool _) => { });
    }

    void AskForConsent()
    {
        void Answer(string consent) => phone.Replies.Send(0, AdBridge, "AndroidCBCMP", consent);
        if (!Script.AsksForConsent)
        {
            Answer("");
            return;
        }
        phone.Replies.Send(0, AdBridge, "AndroidCBOnShowCMP", "shown");
        PhoneSheet.Ask("Your choice", "May advertisers learn what you like? These are invented, so nothing leaves this machine.", "Agree", "Decline",
            agreed => Answer(agreed ? "SIMULATED-ALL" : "SIMULATED-NONE"));
    }
}
