namespace GamePlugins;

/// <summary>A screen with a single instance, created on first use.</summary>
public abstract class SingletonScreen<T> : BaseScreen where T : SingletonScreen<T>
{
    static T? _instance;

    /// <summary>Null if no template has this type of screen.</summary>
    public static T? Instance
    {
        get
        {
            if (CheckInstance() == null) _instance = ScreenManager.Instance.CheckInstanceScreenPrebab<T>();
            return _instance;
        }
    }

    public static T? CheckInstance()
    {
        if (!_instance.Exists()) _instance = ScreenManager.Instance.CheckExistScreen<T>();
        return _instance;
    }
}
