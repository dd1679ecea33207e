namespace master;

/// <summary>One instance per type: the newest object.</summary>
public abstract class Singleton<T> : Component where T : Component
{
    static T? instance;

    /// <summary>Callers rely on an object in the scene; if there is none, this logs an error and returns null.</summary>
    public static T Instance
    {
        get
        {
            if (instance.Exists()) return instance;
            instance = Scenes.Find<T>();
            if (instance == null) Log.Error("Instance doesn't exist");
            return instance!;
        }
    }

    protected override void OnCreate() => instance = GetOrNull<T>();
}
