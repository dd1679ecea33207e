namespace Simulator;

/// <summary>The phone's device functions: language, country, ids, vibration, notifications.</summary>
sealed partial class GameUtil : SimulatedObject
{
    const string Facade = "GameHelper";
    const string IdFile = "simulator-phone.id";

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
        On("cancelNoti",
            (object _, string ids) => reminders.ExceptWith(ids.Split(',').Select(id => int.TryParse(id, out var number) ? number : 0)));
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
        var id = ++lastReminder;
        reminders.Add(id);
        phone.Replies.OnGameThread(seconds, () =>
        {
            if (reminders.Remove(id)) PhoneSheet.Notice(title, text);
        });
        return id;
    }

    internal static string AdvertisingId()
    {
        if (DataFolder.ReadText(IdFile) is { Length: > 0 } saved) return saved;
        var id = "f" + Guid.NewGuid().ToString()[1..];
        DataFolder.WriteText(IdFile, id);
        return id;
    }
}
