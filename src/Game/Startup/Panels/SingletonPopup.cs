namespace GamePlugins;

/// <summary>A popup with a single instance, created on first use. Nothing in the game uses this.</summary>
public abstract class SingletonPopup<T> : BasePopup where T : SingletonPopup<T>
{
    static T? _instance;

    /// <summary>Null if no template has this type of popup.</summary>
    public static T? Instance => CheckInstance() ?? (_instance = PopupManager.Instance.CheckInstancePopupPrebab<T>());

    public static T? CheckInstance() => _instance.OrNull() ?? (_instance = PopupManager.Instance.CheckExistPopup<T>());
}
