using Platform;

namespace Simulator;

/// <summary>Reports the phone's language and country.</summary>
sealed class DeviceUtil : SimulatedObject
{
    public DeviceUtil(SimulatedPhone phone, HostListener listener)
    {
        DeviceScript Script() => phone.Script.Section<DeviceScript>("phone");
        On("getCountryCode", (bool _) =>
        {
            phone.Replies.Invoke(Script().AnswerSeconds, listener, "ongetCountry", Script().Country);
            return Script().Country;
        });
        On("getLanguageCode", () => Script().Language);
        On("getAdsIdentify", () => { });
    }
}
