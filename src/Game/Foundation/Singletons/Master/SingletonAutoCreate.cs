namespace master;

/// <summary>One instance per type, found or created on first use, and destroyed with its scene.</summary>
public abstract class SingletonAutoCreate<T> : Component where T : Component, new()
{
    static T? instance;

    public static T Instance
    {
        get
        {
            if (!instance.Exists()) FindOrSetup();
            return instance!;
        }
        set => instance = value;
    }

    public static void Setup() => instance = new SceneObject(typeof(T).Name).Add<T>();

    protected override void OnCreate()
    {
        if (!instance.Exists()) instance = GetOrNull<T>();
    }

    static void FindOrSetup()
    {
        instance = Scenes.Find<T>();
        if (instance == null) Setup();
    }
}
