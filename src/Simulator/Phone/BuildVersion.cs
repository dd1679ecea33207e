namespace Simulator;

/// <summary>The phone's system version.</summary>
sealed class BuildVersion : SimulatedObject
{
    public BuildVersion(SimulatedPhone phone) => On("SDK_INT", () => phone.Script.Section<DeviceScript>("phone").SystemVersion);
}
