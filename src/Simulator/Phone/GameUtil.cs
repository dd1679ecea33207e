namespace Simulator;

/// <summary>The phone's device functions: language, country, ids, vibration, notifications.</summary>
sealed class GameUtil : SimulatedObject
{
    const string Facade = "GameHelper";
    const string IdFile = "simulator-phone.id";
    const string AdBridge = "GameAdsHelperBridge";

    /// <summary>The phone holds a single app-open ad, whichever ad id was requested.</summary>
    const string AppOpenPlacement = "app_open";

    /// <summary>Number of purposes that the player can consent to, one digit each in the answer.</summary>
    const int Purposes = 10;

    readonly SimulatedPhone phone;
    readonly HashSet<int> reminders = [];
    bool hasSentCountry;
    int lastReminder;

    public GameUtil(SimulatedPhone phone)
    {
        this.phone = phone;
        On("isVn", (object _) => Script.IsAtHome ? 1 : 0);
        On("getCountryCode", (object _, bool _) => Script.Country);
        On("getDetectedCountryCode", DetectCountry);
        On("getLanguageCode", (object _) => Script.Language);
        On("getAdsIdentify", (object _) => phone.Replies.Send(Script.AnswerSeconds, Facade, "HandleGetAdsIdentify", AdvertisingId()));
        On("isContainDeviceId", (string id) => Script.TestDevices.Contains(id));
        On("vibrate", (object _, int _, int _) => { });
        On("getFreeMem", (object _) => Script.FreeMemory);
        On("switchFlash", (object _, bool _) => { });
        On("ScreenInfo", (object _) => { });
        On("appReview", (object _) => PhoneSheet.Review(stars => phone.Log.Write("event", "phone", "reviewed", [stars])));
        On("setupEnviromentNotify", (object _, string _, string _) => { });
        On("setupPushNotify", (object _, string _) => { });
        On("pushNoti", ScheduleReminder);
        On("cancelNoti", CancelReminders);
        AddAdFunctions();
    }

    DeviceScript Script => phone.Script.Section<DeviceScript>("phone");

    string DetectCountry(object activity)
    {
        // The game saves the country from this reply for its next start.
        if (!hasSentCountry) phone.Replies.Send(Script.AnswerSeconds, Facade, "HandleGetCountryCode", Script.Country);
        hasSentCountry = true;
        return Script.Country;
    }

    int ScheduleReminder(object activity, string title, string text, int seconds)
    {
        lastReminder++;
        var id = lastReminder;
        reminders.Add(id);
        phone.Replies.OnGameThread(seconds, () =>
        {
            if (reminders.Remove(id)) PhoneSheet.Notice(title, text);
        });
        return id;
    }

    /// <param name="ids">Numbers joined by ','.</param>
    void CancelReminders(object activity, string ids)
    {
        foreach (var text in ids.Split(','))
        {
            if (int.TryParse(text, out var id)) reminders.Remove(id);
        }
    }

    /// <summary>Returns the random id of this install; the first call creates it.</summary>
    internal static string AdvertisingId()
    {
        if (DataFolder.ReadText(IdFile) is { Length: > 0 } saved) return saved;
        // An id that starts with zeros would mean that the player has refused tracking.
        var id = "f" + Guid.NewGuid().ToString()[1..];
        DataFolder.WriteText(IdFile, id);
        return id;
    }

    void AddAdFunctions()
    {
        var ads = new PlugInAds(phone, "phone", (delay, adEvent, slot, rule) =>
        {
            if (MessageOf(adEvent, slot, rule) is { } message) phone.Replies.Send(delay, AdBridge, message.Method, message.Text);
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
        if (!Script.AsksForConsent)
        {
            Reply("");
            return;
        }
        phone.Replies.Send(0, AdBridge, "AndroidCBOnShowCMP", "shown");
        PhoneSheet.Ask("phone_consent", "phone_consent_text", "phone_agree", "phone_decline",
            agreed => Reply(new string(agreed ? '1' : '0', Purposes)));

        void Reply(string consent) => phone.Replies.Send(0, AdBridge, "AndroidCBCMP", consent);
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
            AdEvent.Paid => ("onAppOpenAdPaidEvent",
                FormattableString.Invariant($"{ad};{PlugInAds.ExactValue};{rule.Currency};{rule.PaidValue}")),
            AdEvent.Clicked => ("onAppOpenAdClicked", ad),
            AdEvent.Dismissed => ("onAppOpenAdDismiss", ad),
            _ => null,
        };
    }
}
