namespace master;

/// <summary>
/// One instance per type: a second object destroys itself, and a root object outlives its scene. Nothing in the game uses this.
/// </summary>
public abstract class SingletonDDOL<T> : Component where T : Component
{
    static T? instance;

    public static T? Instance => instance.OrNull();

    protected override void OnCreate()
    {
        if (instance.Exists())
        {
            Owner.Destroy();
            return;
        }
        instance = this as T;
        if (Owner.Parent == null) Owner.KeepAcrossScenes();
    }
}
