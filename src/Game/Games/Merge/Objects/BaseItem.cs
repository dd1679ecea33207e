/// <summary>Something in the jar that is no fruit. Merges beside it wear it down.</summary>
public abstract class BaseItem : Component, IDamage
{
    public int id;
    public int healthPoint;
    public bool inIce;

    /// <summary>Nothing pushes it.</summary>
    public bool staysPut;
    protected AdventureMode? adventureMode;

    public static event Action<BaseItem>? OnDestroyed;

    static BaseItem() => Statics.OnReset(static () => OnDestroyed = null);

    public virtual void TakeDamage(int damage)
    {
        healthPoint -= damage;
        if (healthPoint < 1) DestroyObject();
    }

    public virtual void Initialize(AdventureMode adventureMode) => this.adventureMode = adventureMode;

    public abstract void Clear();

    /// <summary>Comes out of the ice in which it stood.</summary>
    public virtual void GetFree()
    {
        var body = Get<Body>()!;
        (body.Kind, body.Simulated) = (staysPut ? BodyKind.Static : BodyKind.Dynamic, true);
    }

    protected void DestroyObject()
    {
        Owner.Destroy();
        OnDestroyed?.Invoke(this);
    }
}
