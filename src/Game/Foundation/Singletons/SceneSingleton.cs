namespace Foundation;

/// <summary>
/// Gives access to the first component of its type until that component is destroyed. New singletons should derive from this one.
/// </summary>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>
{
    public static T? Instance { get => field.OrNull(); private set; }

    protected override void OnCreate()
    {
        if (Instance == null) Instance = (T)this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
