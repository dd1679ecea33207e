using Platform;

namespace duzero.plugin.Android;

/// <summary>Asks the phone for its country; the answer arrives on the phone's thread. Nothing in the game uses this.</summary>
public sealed class DeviceUtilClient : HostListener
{
    public readonly IHostObject deviceUtil;

    public DeviceUtilClient() : base("duzero.plugin.util.IFGetCountry")
    {
        Log.Info("mysdk: DeviceUtilClient 1");
        deviceUtil = HostBridge.Runtime.New("duzero.plugin.util.DeviceUtil", HostBridge.Runtime.CurrentActivity, this);
        Log.Info("mysdk: DeviceUtilClient 2");
    }

    public event EventHandler<GetCountryCodeArgs>? onGetCountryCode;

    public string getCountryCode(bool isRequestPermission) => deviceUtil.Call<string>("getCountryCode", isRequestPermission);
    public string getLanguageCode() => deviceUtil.Call<string>("getLanguageCode");
    public void getAdsIdentify() => deviceUtil.Call("getAdsIdentify");

    public override void Invoke(string method, object?[] arguments)
    {
        if (method == "ongetCountry") onGetCountryCode?.Invoke(this, new((string)arguments[0]!));
    }
}
