namespace GamePlugins;

/// <summary>A kind of popup of which there is one, made on first use. Nothing in the game uses this.</summary>
public abstract class SingletonPopup<T> : BasePopup where T : SingletonPopup<T>
{
    static T? _instance;

    /// <summary>Null when no template makes this kind.</summary>
    public static T? Instance => CheckInstance() ?? (_instance = PopupManager.Instance.CheckInstancePopupPrebab<T>());

    public static T? CheckInstance() => _instance.OrNull() ?? (_instance = PopupManager.Instance.CheckExistPopup<T>());
}
