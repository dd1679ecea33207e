using Platform;

namespace Simulator;

/// <summary>The game together with a simulated phone, ready for any host.</summary>
public static class Simulation
{
    public static readonly GameSetup Setup = new(Register, PimbrelGame.Setup.FirstScene);

    static void Register()
    {
        Install();
        PimbrelGame.Setup.Register();
    }

    /// <summary>Puts a simulated phone behind the game. Every kind of stand-in registers its classes here.</summary>
    public static SimulatedPhone Install()
    {
        var phone = new SimulatedPhone();
        DeviceClasses.Register(phone);
        AdClasses.Register(phone);
        SimulatedAudioAds.Install(phone);
        HostBridge.Runtime = phone;
        var analytics = new SimulatedAnalytics(phone.Log);
        Analytics.Service = analytics;
        Attribution.Service = analytics;
        return phone;
    }
}
