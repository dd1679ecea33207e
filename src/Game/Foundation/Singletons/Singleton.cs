/// <summary>One instance per type: the first object. A second one logs an error and works as an ordinary component.</summary>
public abstract class Singleton<T> : Component where T : Component
{
    static readonly Lock _lock = new();
    static T? _instance;

    public static T? Instance
    {
        get
        {
            lock (_lock)
            {
                if (_instance.Exists()) return _instance;
                var all = Scenes.FindAll<T>();
                _instance = all.FirstOrDefault();
                if (all.Count > 1)
                {
                    Log.Error("[Singleton] Something went really wrong  - there should never be more than 1 singleton! "
                        + "Reopening the scene might fix it.");
                }
                return _instance;
            }
        }
    }

    protected override void OnCreate()
    {
        if (!_instance.Exists()) _instance = this as T;
        else if (Scenes.FindAll<T>().Count > 1) Log.Error("Ey to much instance mateeeeeee: " + GetType().Name);
    }

    public virtual void Destroy()
    {
        if (_instance == this) _instance = null;
    }

    protected override void OnDestroy() => Destroy();
}
