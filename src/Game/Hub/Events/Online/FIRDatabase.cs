using master;

/// <summary>A database that all players share. This build has none. Nothing in the game uses this.</summary>
public sealed class FIRDatabase : SingletonAutoCreate<FIRDatabase>
{
    /// <summary>Whoever listens hears at once that nothing is there.</summary>
    public void ListenChildAdd(string databaseName, string orderByChild, Action<string?, string?>? cb, Action? fallback) => cb?.Invoke(null, null);
}
