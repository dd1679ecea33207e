public partial class GameManager
{
    Dictionary<string, IManagerComposition>? dicManager;

    /// <summary>Returns the manager below this object that is registered under the type's name, or null.</summary>
    public T? GetManagerComponent<T>() where T : class
    {
        dicManager ??= FindManagers();
        return dicManager.GetValueOrDefault(typeof(T).Name) as T;
    }

    Dictionary<string, IManagerComposition> FindManagers()
    {
        var managers = new Dictionary<string, IManagerComposition>();
        foreach (var manager in Owner.GetAllBelow<IManagerComposition>(withInactive: true)) managers.TryAdd(manager.GetName(), manager);
        return managers;
    }
}
