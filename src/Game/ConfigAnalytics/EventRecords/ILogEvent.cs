namespace duzero.sdk;

/// <summary>Stores event records and sends them when there is a network. This build has no implementation.</summary>
public interface ILogEvent
{
    bool EnableLog { get; set; }
    void Initialized();
    void AddLogCache(ObjectLog log);
    void LogData();
}
