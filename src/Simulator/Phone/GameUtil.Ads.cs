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
        On("ShowconsentCMP", (object _, bool _) => phone.Replies.Send(Script.AnswerSeconds, AdBridge, "AndroidCBCMP", ""));
        On("fixBannerBug", () => { });
        On("cbCheckAdErr", () => { });
        On("cfCheckAdErr", (bool _) => { });
    }
}
