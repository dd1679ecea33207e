namespace master;

/// <summary>One instance a type: the newest object counts.</summary>
public abstract class Singleton<T> : Component where T : Component
{
    static T? instance;

    /// <summary>Callers rely on an object from the scene; a missing one is reported and gives null.</summary>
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

    protected override void OnCreate() => instance = Get<T>();
}
