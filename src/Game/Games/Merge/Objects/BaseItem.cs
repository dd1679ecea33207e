/// <summary>An object in the jar other than a fruit. Merges next to it damage it.</summary>
public abstract class BaseItem : Component, IDamage
{
    public int id;
    public int healthPoint;
    public bool inIce;
    public bool isStatic;
    protected AdventureMode? adventureMode;

    /// <summary>Velocity before the pause, or null if the object isn't paused.</summary>
    Vector2? lastVelocity;

    static BaseItem() => Statics.OnReset(static () => OnDestroyed = null);

    public static event Action<BaseItem>? OnDestroyed;

    /// <summary>Whether the object is broken. Until the end of the frame, it stays in the jar, where another merge may hit it.</summary>
    protected bool IsBroken => healthPoint < 1;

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

    /// <summary>Turns the object's physics back on when its ice breaks.</summary>
    public virtual void Unfreeze()
    {
        var body = Get<Body>();
        body.Kind = isStatic ? BodyKind.Static : BodyKind.Dynamic;
        body.Simulated = true;
    }

    void Pause()
    {
        if (GetOrNull<Body>() is not { Kind: BodyKind.Dynamic } body) return;
        lastVelocity = body.Velocity;
        body.Velocity = Vector2.Zero;
        body.Kind = BodyKind.Static;
    }

    void Resume()
    {
        if (lastVelocity is not { } velocity) return;
        var body = Get<Body>();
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
