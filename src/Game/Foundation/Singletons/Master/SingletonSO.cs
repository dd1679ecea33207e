namespace master;

/// <summary>One table per type, loaded from the asset with the name of the class. Nothing in the game uses this.</summary>
public abstract class SingletonSO<T> where T : class
{
    static T? instance;

    static SingletonSO() => Statics.OnReset(static () => instance = null);

    public static T? Instance => instance ??= DataAssets.Read<T>(typeof(T).Name);
}
