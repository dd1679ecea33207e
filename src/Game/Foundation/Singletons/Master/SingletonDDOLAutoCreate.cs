namespace master;

/// <summary>One instance per type, created on first use and kept across scenes. Nothing in the game uses this.</summary>
public abstract class SingletonDDOLAutoCreate<T> : Component where T : Component, new()
{
    static T? instance;

    public static T Instance
    {
        get
        {
            if (!instance.Exists()) Setup();
            return instance!;
        }
        set => instance = value;
    }

    public static void Setup()
    {
        var root = new SceneObject(typeof(T).Name + "DDOL");
        instance = root.Add<T>();
        root.KeepAcrossScenes();
    }
}
