namespace master;

/// <summary>One table a type, from the asset that is named as the class. Nothing in the game uses this.</summary>
public abstract class SingletonSO<T> where T : class
{
    static T? instance;

    static SingletonSO() => Statics.OnReset(static () => instance = null);

    public static T? Instance => instance ??= DataAssets.Read<T>(typeof(T).Name);
}
