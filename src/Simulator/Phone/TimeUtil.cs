namespace Simulator;

/// <summary>The phone's clock.</summary>
sealed class TimeUtil : SimulatedObject
{
    public TimeUtil() => On("getTimeLocal", (object _) => Time.UtcNow.ToUnixTimeMilliseconds(), logged: false);
}
