namespace duzero.sdk;

/// <summary>Takes records, keeps them and sends them when there is a network. This build has none.</summary>
public interface ILogEvent
{
    bool EnableLog { get; set; }
    void Initialized();
    void AddLogCache(ObjectLog log);
    void LogData();
}
