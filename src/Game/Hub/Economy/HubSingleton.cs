namespace PimbrelMain;

/// <summary>Base of singleton components that are found or created on first use.</summary>
public abstract class HubSingleton<T> : Component where T : Component, new()
{
    static T? instance;

    /// <summary>Whether the object survives a change of scene.</summary>
    public bool dontDestroyOnLoad;

    public static T Instance
    {
        get
        {
            if (instance.Exists()) return instance;
            instance = Scenes.Find<T>();
            return instance ??= new SceneObject(typeof(T).FullName!).Add<T>();
        }
    }

    protected override void OnCreate()
    {
        if (instance.Exists() && instance != this)
        {
            Owner.Destroy();
            return;
        }
        instance = this as T;
        if (dontDestroyOnLoad) Owner.KeepAcrossScenes();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    protected override void OnQuit()
    {
        if (instance == this) Owner.Destroy();
    }
}
