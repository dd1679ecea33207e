namespace Simulator;

/// <summary>The game's activity, as the phone sees it.</summary>
sealed class PhoneActivity : SimulatedObject
{
    const int Granted = 0, Denied = -1;

    public PhoneActivity(SimulatedPhone phone)
    {
        DeviceScript Script() => phone.Script.Section<DeviceScript>("phone");
        On("startActivity", (ShareIntent intent) => PhoneSheet.Notice(LocalisedText.Phrase("phone_share"), intent.Text));
        On("checkSelfPermission", (string _) => Script().AllowsNotifications ? Granted : Denied);
        On("requestPermissions", (string _) => PhoneSheet.Ask("phone_notify", "phone_notify_text", "phone_allow", "phone_later",
            allowed => Script().AllowsNotifications = allowed));
    }

    public override string ToString() => "activity";
}
