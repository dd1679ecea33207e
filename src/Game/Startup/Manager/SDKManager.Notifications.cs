using System.Collections;
using duzero.plugin.Android;

namespace duzero.sdk;

public sealed partial class SDKManager
{
    const string KeyNotificationVersion = "mem_ver_data_noti";

    /// <summary>Hands the local notifications to the phone, once for each version of them.</summary>
    static IEnumerator initNotify()
    {
        yield return Wait.Seconds(10);
        GameHelperAndroid.setupEnviromentNotify(AppConfig.appid, "app_icon");
        const string table = "LocalNotify/Android/dataNotify.json";
        if (Assets.Text(table) is not { Length: > 0 } text) yield break;
        if (!Json.TryRead(text, table, out NotifyObject? notifications) || notifications == null || notifications.ver <= Prefs.GetInt(KeyNotificationVersion)) yield break;
        Prefs.SetInt(KeyNotificationVersion, notifications.ver);
        if (notifications.data.Count > 0) GameHelperAndroid.setupLocalNotifyNotify(notifications.data2String());
    }
}
