using duzero.sdk;
using Platform;

namespace Simulator;

/// <summary>The game together with a simulated phone, ready for any host.</summary>
public static class Simulation
{
    const double AdStartDelay = 1;

    /// <summary>Height that a banner takes from the game view, in reference pixels.</summary>
    public const float BannerHeight = 140;

    public static readonly GameSetup Setup = new(Register, PimbrelGame.Setup.FirstScene);

    static void Register()
    {
        Install();
        PimbrelGame.Setup.Register();
    }

    /// <summary>Connects the game to a simulated phone, and to simulated ads, servers and other services.</summary>
    public static SimulatedPhone Install()
    {
        var phone = new SimulatedPhone();
        DeviceClasses.Register(phone);
        AdClasses.Register(phone);
        // The ad networks are ready before the splash ends, so that the hub opens with its banner in place.
        phone.Replies.OnGameThread(AdStartDelay, () => AdsHelper.Instance?.onAdsInitSuc());
        SimulatedAudioAds.Install(phone);
        SimulatedWeb.Install(phone);
        HostBridge.Runtime = phone;
        Analytics.Service = new SimulatedAnalytics(phone.Log);
        Attribution.Service = new SimulatedAttribution(phone);
        RemoteConfig.Service = new SimulatedRemoteConfig(phone);
        PushMessages.Service = new SimulatedPush(phone);
        Store.Service = new SimulatedStore(phone);
        return phone;
    }
}
