namespace Simulator;

/// <summary>The game as the phone sees it.</summary>
sealed class PhoneActivity : SimulatedObject
{
    const int Granted = 0, Denied = -1;

    public PhoneActivity(SimulatedPhone phone)
    {
        DeviceScript Script() => phone.Script.Section<DeviceScript>("phone");
        On("startActivity", (ShareIntent intent) => PhoneSheet.Notice("Share", intent.Text));
        On("checkSelfPermission", (string _) => Script().AllowsNotifications ? Granted : Denied);
        On("requestPermissions", (string _) => PhoneSheet.Ask("Notifications", "May the game tell you when a gift is ready?", "Allow", "Not now",
            allowed => Script().AllowsNotifications = allowed));
    }

    public override string ToString() => "activity";
}
