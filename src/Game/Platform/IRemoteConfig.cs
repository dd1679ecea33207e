namespace Platform;

/// <summary>Settings that can be changed without releasing a new version.</summary>
public interface IRemoteConfig
{
    /// <summary>Fetches the current values; returns "Success" or what went wrong. They take effect after <see cref="Activate"/>.</summary>
    Task<string> Fetch();
    Task Activate();

    /// <summary>Returns an active value as text; empty if there is none.</summary>
    string GetValue(string key);
}
