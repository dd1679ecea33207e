/// <summary>Can be reached from everywhere while it lives; the first of its kind counts. What a new component should take.</summary>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>
{
    public static T? Instance { get; private set; }

    protected override void OnCreate()
    {
        if (!Instance.Exists()) Instance = (T)this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
