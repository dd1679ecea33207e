/// <summary>Something in the jar that is no fruit. Merges beside it wear it down.</summary>
public abstract class BaseItem : Component, IDamage
{
    public int id;
    public int healthPoint;
    public bool inIce;

    /// <summary>Nothing pushes it.</summary>
    public bool staysPut;
    protected AdventureMode? adventureMode;

    /// <summary>How fast it was when the game began to wait.</summary>
    Vector2? lastVelocity;

    public static event Action<BaseItem>? OnDestroyed;

    static BaseItem() => Statics.OnReset(static () => OnDestroyed = null);

    public virtual void TakeDamage(int damage)
    {
        healthPoint -= damage;
        if (healthPoint < 1) DestroyObject();
    }

    public virtual void Initialize(AdventureMode adventureMode) => this.adventureMode = adventureMode;

    public abstract void Clear();

    protected override void OnEnable()
    {
        GameManager.OnPause += Pause;
        GameManager.OnResume += Resume;
    }

    protected override void OnDisable()
    {
        GameManager.OnPause -= Pause;
        GameManager.OnResume -= Resume;
    }

    /// <summary>Comes out of the ice in which it stood.</summary>
    public virtual void GetFree()
    {
        var body = Get<Body>()!;
        (body.Kind, body.Simulated) = (staysPut ? BodyKind.Static : BodyKind.Dynamic, true);
    }

    void Pause()
    {
        if (Get<Body>() is not { Kind: BodyKind.Dynamic } body) return;
        lastVelocity = body.Velocity;
        body.Velocity = Vector2.Zero;
        body.Kind = BodyKind.Static;
    }

    void Resume()
    {
        if (lastVelocity is not { } velocity) return;
        var body = Get<Body>()!;
        body.Kind = BodyKind.Dynamic;
        body.Velocity = velocity;
        lastVelocity = null;
    }

    protected void DestroyObject()
    {
        Owner.Destroy();
        OnDestroyed?.Invoke(this);
    }
}
