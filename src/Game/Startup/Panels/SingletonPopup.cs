namespace GamePlugins;

/// <summary>A popup with a single instance, created on first use. Nothing in the game uses this.</summary>
public abstract class SingletonPopup<T> : BasePopup where T : SingletonPopup<T>
{
    static T? _instance;

    /// <summary>Null if no template has this type of popup.</summary>
    public static T? Instance
    {
        get
        {
            if (CheckInstance() == null) _instance = PopupManager.Instance.CheckInstancePopupPrebab<T>();
            return _instance;
        }
    }

    public static T? CheckInstance()
    {
        if (!_instance.Exists()) _instance = PopupManager.Instance.CheckExistPopup<T>();
        return _instance;
    }
}
