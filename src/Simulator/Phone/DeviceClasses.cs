namespace Simulator;

/// <summary>The phone's own functions by class name.</summary>
static class DeviceClasses
{
    public static void Register(SimulatedPhone phone)
    {
        // The game makes a new object for every call; what the phone remembers lives in the one behind it.
        var functions = new GameUtil(phone);
        phone.Register("duzero.plugin.util.GameUtil", _ => functions);
        phone.Register("duzero.plugin.util.TimeUtil", _ => new TimeUtil());
        phone.Register("android.os.Build$VERSION", _ => new BuildVersion(phone));
    }
}
