using master;

/// <summary>A database that all players share; always empty in this build. Nothing in the game uses this.</summary>
public sealed class FIRDatabase : SingletonAutoCreate<FIRDatabase>
{
    /// <summary>Calls back at once with null, as there is no data.</summary>
    public void ListenChildAdd(string databaseName, string orderByChild, Action<string?, string?>? cb, Action? fallback) =>
        cb?.Invoke(null, null);
}
