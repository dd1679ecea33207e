using Platform;

namespace Simulator;

/// <summary>Logs what the game reports to the analytics services.</summary>
sealed class SimulatedAnalytics(SimulatorLog log) : IAnalytics
{
    public Task<string> Connect() => Task.FromResult("Available");

    public void LogEvent(string name, IReadOnlyList<(string Name, object Value)>? parameters) =>
        log.Write("call", "analytics", "LogEvent", [name, parameters?.ToDictionary(p => p.Name, p => p.Value)]);

    public void SetUserProperty(string name, string value) => log.Write("call", "analytics", "SetUserProperty", [name, value]);

    public void LogEngineEvent(string name, IReadOnlyDictionary<string, object>? parameters) =>
        log.Write("call", "engine analytics", "LogEvent", [name, parameters]);
}
