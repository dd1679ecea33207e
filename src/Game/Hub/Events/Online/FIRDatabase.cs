using master;

/// <summary>Stands where a shared online database would be.</summary>
public sealed class FIRDatabase : SingletonAutoCreate<FIRDatabase>
{
    public void ListenChildAdd(string databaseName, string orderByChild, Action<string?, string?>? cb, Action? fallback) => cb?.Invoke(null, null);
    public void RemoveListenChildAdd() { }
    public void StopListenChildAdd(string databaseName, bool isRemoveEvent) { }
    public void DeleteDatabase(string path, Action? cb, Action? fallback) { }
    public void PushData(string databaseName, string data, Action? cb, Action? fallback) { }
}
