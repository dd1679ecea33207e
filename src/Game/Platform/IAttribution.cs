namespace Platform;

/// <summary>The service that tells where a player came from.</summary>
public interface IAttribution
{
    void LogEvent(string name, IReadOnlyDictionary<string, string> parameters);
}
