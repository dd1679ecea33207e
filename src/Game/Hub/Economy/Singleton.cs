namespace Pimbrel;

/// <summary>Base of components that exist once in a scene; a second instance destroys itself.</summary>
public abstract class Singleton<T> : Component where T : Component
{
    static readonly object _lock = new();
    static T? _instance;

    /// <summary>Null when the scene has no such component.</summary>
    public static T? Instance
    {
        get
        {
            lock (_lock)
            {
                if (_instance.Exists()) return _instance;
                var found = Scenes.FindAll<T>();
                if (found.Count > 1)
                {
                    Log.Error("[Singleton] Something went really wrong - there should never be more than 1 singleton! "
                        + "Reopening the scene might fix it.");
                }
                _instance = found.FirstOrDefault();
                return _instance;
            }
        }
    }

    protected override void OnCreate()
    {
        if (_instance.Exists() && _instance != this)
        {
            Log.Error($"Ey too many instances mateeeeeee: {GetType().Name}");
            Owner.Destroy();
            return;
        }
        _instance = this as T;
    }

    protected override void OnDestroy()
    {
        if (_instance == this) _instance = null;
    }
}
