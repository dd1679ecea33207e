/// <summary>Something in the jar that is no fruit. Merges beside it wear it down.</summary>
public abstract class BaseItem : Component, IDamage
{
    public int id;
    public int healthPoint;
    public bool inIce;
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

    protected void DestroyObject()
    {
        Owner.Destroy();
        OnDestroyed?.Invoke(this);
    }
}
