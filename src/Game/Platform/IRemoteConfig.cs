namespace Platform;

/// <summary>Settings that the maker can change without a new version.</summary>
public interface IRemoteConfig
{
    /// <summary>Asks the server for the present values: "Success", or what went wrong. They count after <see cref="Activate"/>.</summary>
    Task<string> Fetch();
    Task Activate();

    /// <summary>An active value as text; empty when there is none.</summary>
    string GetValue(string key);
}
