/// <summary>A fixed-size pool of texts. Nothing in the game uses this.</summary>
public sealed class ObjectPool : Component
{
    public static ObjectPool? instance;

    public int amountPool = 10;
    public required SceneObject textPrefab;

    readonly List<SceneObject> pool = [];

    static ObjectPool() => Statics.OnReset(static () => instance = null);

    /// <summary>Returns the first text that isn't shown, or null.</summary>
    public SceneObject? GetPooledObject() => pool.Find(static o => !o.IsActive);

    protected override void OnCreate() => instance = instance.OrNull() ?? this;

    protected override void OnStart()
    {
        for (var i = 0; i < amountPool; i++)
        {
            var text = textPrefab.Clone(Owner);
            text.ActiveSelf = false;
            pool.Add(text);
        }
    }
}
