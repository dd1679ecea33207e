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
        if (DataAssets.Read<NotifyObject>("LocalNotify/Android/dataNotify") is not { } notifications
            || notifications.ver <= Prefs.GetInt(KeyNotificationVersion))
        {
            yield break;
        }
        Prefs.SetInt(KeyNotificationVersion, notifications.ver);
        if (notifications.data.Count > 0) GameHelperAndroid.setupLocalNotifyNotify(notifications.data2String());
    }
}
