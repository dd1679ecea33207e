namespace GamePlugins;

/// <summary>A screen with a single instance, created on first use.</summary>
public abstract class SingletonScreen<T> : BaseScreen where T : SingletonScreen<T>
{
    static T? _instance;

    /// <summary>Null if no template has this type of screen.</summary>
    public static T? Instance => CheckInstance() ?? (_instance = ScreenManager.Instance.CheckInstanceScreenPrebab<T>());

    public static T? CheckInstance() => _instance.OrNull() ?? (_instance = ScreenManager.Instance.CheckExistScreen<T>());
}
