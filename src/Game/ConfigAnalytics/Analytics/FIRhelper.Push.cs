using Platform;

namespace duzero.sdk;

// Push messages, and the permission to show them.
public sealed partial class FIRhelper
{
    const string KeyToken = "get_gcm_id", KeyPush = "is_enable_push_notification";
    const string KeyAsked = "mem_t_req_noti", KeyTimesAsked = "mem_count_req_noti";
    const string NotificationPermission = "android.permission.POST_NOTIFICATIONS";
    const int MinPermissionVersion = 33, Granted = 0;
    const int SecondsPerDay = 86_400;

    /// <summary>Push token of this install.</summary>
    public string gcm_id = "";

    public async Task SetActivePushNotificationsForUser(bool active)
    {
        Prefs.SetBool(KeyPush, active);
        var service = PushMessages.Service;
        await (active ? service.Subscribe("/topics/all") : service.Unsubscribe("/topics/all"));
        Log.Info(active ? "Subscribed to notifications" : "Unsubscribed from notifications");
    }

    // The push service calls both handlers on its own thread.
    void OnTokenReceived(string token) => MainThread.Post(() =>
    {
        if (token == "") return;
        gcm_id = token;
        Prefs.SetString(KeyToken, token);
    });

    static void OnMessageReceived(string sender, IReadOnlyDictionary<string, string> data) =>
        MainThread.Post(() => SdkUtil.logd($"message from {sender}: {string.Join(", ", data)}"));

    /// <summary>Asks the phone for the permission to show notifications: daily at first, later every few days.</summary>
    void requestPermissionNoti()
    {
        if (SdkUtil.getAndroidBuildVersion() < MinPermissionVersion || HostBridge.Runtime.CurrentActivity is not IHostObject activity)
            return;
        if (activity.Call<int>("checkSelfPermission", NotificationPermission) == Granted) return;
        var now = (int)(SdkUtil.CurrentTimeMilis() / 1000);
        var times = Prefs.GetInt(KeyTimesAsked);
        var days = times switch { < 2 => 1, < 4 => 2, _ => 5 };
        if (now - Prefs.GetInt(KeyAsked) < days * SecondsPerDay) return;
        Prefs.SetInt(KeyAsked, now);
        Prefs.SetInt(KeyTimesAsked, times + 1);
        activity.Call("requestPermissions", NotificationPermission);
    }
}
