using Startup;

namespace duzero.sdk;

// From the splash to the first-run questions.
public sealed partial class SDKManager
{
    /// <summary>Stores the last question that was asked or skipped; 0 before that.</summary>
    const string KeyAsked = "mem_show_langage";
    const int LanguageQuestion = 1;
    const int AgeQuestion = 2;
    const int FastSplashSeconds = 2;

    SplashLoadingCtr? splashLoadingCtr;

    /// <summary>Whether the remote settings enable the question about the player's age.</summary>
    internal static bool AsksForAge => (Prefs.GetInt(PrefKeys.StartQuestions) & AgeQuestion) != 0;

    /// <summary>Returns the length of the splash in seconds.</summary>
    public static float getTimeSplash() =>
        StartOptions.Fast ? FastSplashSeconds : Prefs.GetInt(PrefKeys.SplashSeconds, AppConfig.WaitSplash);

    /// <summary>Applies a new length, in case the splash is still running.</summary>
    public void updateTimeSplash(int timeSplash)
    {
        if (!StartOptions.Fast) splashLoadingCtr.OrNull()?.updateTimeSplash(timeSplash);
    }

    void ShowSplash()
    {
        splashLoadingCtr = Templates.Create(SplashLayout.Template, CanvasLoading)!.Get<SplashLoadingCtr>();
        SdkUtil.logd($"sdkmanager showLoading={getTimeSplash()}");
        splashLoadingCtr.showLoading(getTimeSplash(), 0, 2);
    }

    /// <summary>Called once, when the hub has loaded.</summary>
    public void onSplashFinishLoding(bool isSetAllowShowFirstOpen)
    {
        Log.Info("mysdk: sdkmanager onSplashFinishLoding");
        FIRhelper.logEvent("finish_loading");
        AdsHelper.Instance?.hideBannerRect();
        AdsHelper.Instance?.hideRectNt();
        splashLoadingCtr = null;
        isCallShowSplash = true;
        if (isSetAllowShowFirstOpen) isAllowShowFirstOpen = true;
        GameHelper.AllowAppOpenAd(true);
        checShowFirst();
        AskFirstQuestion();
    }

    /// <summary>Called when the first-run questions were answered (1 language, 2 age) or aren't needed (0).</summary>
    public void onCloseLangAge(int flag) => CBFinishShowLanAge?.Invoke(0);

    void AskFirstQuestion()
    {
        var enabled = Prefs.GetInt(PrefKeys.StartQuestions);
        var asked = Prefs.GetInt(KeyAsked);
        if (enabled >= 1 && (enabled & LanguageQuestion) != 0 && asked == 0)
        {
            Ask("choose_lang", WrapperChoiseLang.Template, LanguageQuestion);
        }
        else if (enabled >= 1 && AsksForAge && asked <= LanguageQuestion)
        {
            AskForAge();
        }
        else
        {
            if (enabled < 1) Prefs.SetInt(KeyAsked, AgeQuestion);
            onCloseLangAge(0);
            return;
        }
        FirstRunInterstitial.Preload();
    }

    internal void AskForAge() => Ask("choose_age", WrapperChoiseAge.Template, AgeQuestion);

    // Each question is asked once, whether it is answered or not.
    void Ask(string placement, string template, int question)
    {
        onChangePlacement(placement);
        AddPopup(template);
        Prefs.SetInt(KeyAsked, question);
    }
}
