namespace GamePlugins;

/// <summary>A kind of screen of which there is one, made on first use.</summary>
public abstract class SingletonScreen<T> : BaseScreen where T : SingletonScreen<T>
{
    static T? _instance;

    /// <summary>Null when no template makes this kind.</summary>
    public static T? Instance => CheckInstance() ?? (_instance = ScreenManager.Instance.CheckInstanceScreenPrebab<T>());

    public static T? CheckInstance() => _instance.OrNull() ?? (_instance = ScreenManager.Instance.CheckExistScreen<T>());
}
