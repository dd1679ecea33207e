using MergeBoard;

/// <summary>A fruit. It hangs above the jar, falls, and merges with another of its size into a larger one.</summary>
public class Fruit : Component
{
    const float QuietTime = 0.5f, DamageDistance = 0.1f, ContactFactor = 1.03f, SplashDelay = 0.15f, SplashSeconds = 2;

    /// <summary>Colliders that the current merge has already damaged.</summary>
    public static readonly HashSet<Collider> damagedColliders = [];

    static readonly List<Collider> nearby = [];

    public required FruitType fruitType;
    public required FruitItemObjectSO fruitItem;
    public required Body rb2d;

    /// <summary>Mass of the fruit once it has been under water.</summary>
    public required float waterMass;
    public required SpriteRenderer spriteRenderer;

    /// <summary>Squashes the fruit's sprite on impact.</summary>
    public required Jelly jelly;
    public required FruitFace face;
    public required SceneObject highlightObj;

    /// <summary>Emits bubbles once the fruit has been under water.</summary>
    public required Particles bubbleTrail;

    public FruitCollisionHandle[] fruitCollisions = [];
    public bool isInitialized;
    public bool inIce;

    /// <summary>Whether the fruit hangs in place and can follow the finger.</summary>
    public bool isReadyToDrop;

    /// <summary>Whether the fruit is already merging, in a cup or the target of a bomb, and can no longer merge.</summary>
    public bool hasCollided;

    /// <summary>Whether the fruit has touched anything yet.</summary>
    public bool hasContacted;

    /// <summary>Whether the fruit was dropped into the jar, or placed there by the level.</summary>
    public bool isDropped;
    public Vector2 lastVelocity;

    /// <summary>Time until which the fruit may be above the line.</summary>
    public float dropTimer;

    /// <summary>Time until which the fruit's landing makes no sound.</summary>
    public float timer;

    public bool underWater;

    /// <summary>Whether the fruit will splash when it hits the water.</summary>
    public bool fallIntoWater;
    public Box bounds;

    CircleCollider? _cirCol;

    static Fruit() => Statics.OnReset(static () =>
    {
        onCollisionWithFruit = null;
        damagedColliders.Clear();
    });

    /// <summary>Raised when two fruits of the same size touch.</summary>
    public static event Action<Fruit, Fruit>? onCollisionWithFruit;

    public Color Tint
    {
        get => spriteRenderer.Tint;
        set
        {
            spriteRenderer.Tint = value;
            face.spriteRenderer.Tint = value;
        }
    }

    public CircleCollider CircleCollider => _cirCol ??= Get<CircleCollider>();
    public Vector2 position => Owner.Position;

    /// <summary>Whether the fruit lies in the jar and isn't frozen, dragged or merging.</summary>
    bool CanMerge => this.Exists() && hasContacted && !hasCollided && CircleCollider.IsOn;

    public float Radius() => CircleCollider.Radius;

    public void Initialize()
    {
        if (isInitialized) return;
        hasCollided = false;
        hasContacted = false;
        fruitCollisions = [.. Owner.GetAllBelow<FruitCollisionHandle>(withInactive: true)];
        foreach (var handle in fruitCollisions) handle.Initialize(this);
        DisablePhysic();
        highlightObj.ActiveSelf = false;
        GameManager.OnPause += Pause;
        GameManager.OnResume += Resume;
        dropTimer = 0;
        isInitialized = true;
        timer = (float)Time.Now + QuietTime;
        // The bounds leave out leaves and stalks, which may overlap a wall.
        bounds = Box.Around(Owner.Position, new Vector2(2 * Radius()));
    }

    public void EnablePhysic()
    {
        foreach (var body in Owner.GetAllBelow<Body>())
        {
            body.Kind = BodyKind.Dynamic;
            body.Simulated = true;
        }
        foreach (var collider in Owner.GetAllBelow<Collider>()) collider.IsOn = true;
        foreach (var hinge in Owner.GetAllBelow<Hinge>()) hinge.IsOn = true;
    }

    public void DisablePhysic()
    {
        foreach (var collider in Owner.GetAllBelow<Collider>()) collider.IsOn = false;
        foreach (var hinge in Owner.GetAllBelow<Hinge>()) hinge.IsOn = false;
        foreach (var body in Owner.GetAllBelow<Body>())
        {
            if (body.Kind != BodyKind.Static)
            {
                body.Velocity = Vector2.Zero;
                body.Spin = 0;
            }
            body.Kind = BodyKind.Kinematic;
            body.Simulated = false;
        }
    }

    public void Pause()
    {
        if (!isDropped || inIce) return;
        lastVelocity = rb2d.Velocity;
        rb2d.Velocity = Vector2.Zero;
        rb2d.Kind = BodyKind.Static;
    }

    public void Resume()
    {
        if (!isDropped || inIce) return;
        rb2d.Kind = BodyKind.Dynamic;
        rb2d.Velocity = lastVelocity;
    }

    public void MoveTo(Vector2 targetPosition) => Owner.Position = targetPosition;

    public void SetSkin(int skinIndex)
    {
        if (skinIndex < 0 || skinIndex >= fruitItem.fruitSkins.Length) return;
        spriteRenderer.Sprite = fruitItem.fruitSkins[skinIndex].fruitSkin;
        spriteRenderer.Owner.LocalScale = new Vector2(fruitItem.fruitSkins[skinIndex].spriteScale);
    }

    public void OnSpawn() => isDropped = false;

    public void StartDrop()
    {
        isDropped = true;
        fallIntoWater = true;
        // The fruit falls so fast that it would otherwise visibly sink into whatever it lands on.
        rb2d.IsFast = true;
        dropTimer = (float)Time.Now + QuietTime;
    }

    protected override void OnDestroy()
    {
        GameManager.OnPause -= Pause;
        GameManager.OnResume -= Resume;
        Tweens.Kill(this);
        Tweens.Kill(Owner);
    }

    /// <summary>Sets the fruit's sorting layer, and its order within that layer.</summary>
    public void SetDepth(int depth, int order = 0)
    {
        spriteRenderer.SortingLayer = depth;
        spriteRenderer.SortingOrder = order;
        face.spriteRenderer.SortingLayer = depth;
        face.spriteRenderer.SortingOrder = order;
    }

    public static void ClearDamagedColliders() => damagedColliders.Clear();

    /// <summary>Handles a contact that a <see cref="FruitCollisionHandle"/> has forwarded.</summary>
    public virtual void OnCollision(Contact? contact)
    {
        if (hasCollided || contact is not { } touch) return;
        if (touch.OtherObject.GetOrNull<FruitCollisionHandle>() is { } handle)
        {
            if (handle.owner == null || handle.owner == this) return;
            if (handle.owner.fruitType == fruitType) onCollisionWithFruit?.Invoke(this, handle.owner);
        }
        if (!hasContacted) Land(touch);
        hasContacted = true;
    }

    /// <summary>
    /// Reports a pair of equal fruits side by side. Physics reports a contact only when it begins, and none across a tiny gap.
    /// </summary>
    public static void ReportNeighbours(List<Fruit> fruits)
    {
        for (var i = fruits.Count - 1; i > 0; i--)
        {
            for (var j = 0; j < i; j++)
            {
                if (fruits[i].fruitType == fruits[j].fruitType && fruits[i].IsBeside(fruits[j]))
                {
                    onCollisionWithFruit?.Invoke(fruits[i], fruits[j]);
                    return;
                }
            }
        }
    }

    bool IsBeside(Fruit other) =>
        CanMerge && other.CanMerge && Vector2.Distance(position, other.position) < ContactFactor * (Radius() + other.Radius());

    void Land(in Contact touch)
    {
        const float squeezePerSpeed = 0.02f;
        rb2d.IsFast = false;
        jelly.Hit(touch.Normal, squeezePerSpeed * touch.RelativeVelocity.Length());
        if (timer < Time.Now) AudioManager.Instance?.PlayOneShot("DropImpact");
    }

    /// <summary>Damages the objects around two fruits that are about to merge, each only once per merge.</summary>
    public void CheckBoxOver(Fruit other)
    {
        // All targets are chosen first, so that the merge that splits a rock doesn't hit its halves as well.
        List<IDamage> targets = [];
        AddTargets(targets);
        other.AddTargets(targets);
        foreach (var target in targets) target.TakeDamage(1);
    }

    void AddTargets(List<IDamage> targets)
    {
        Physics.InCircle(position, Radius() + DamageDistance, nearby);
        foreach (var collider in nearby)
        {
            if (damagedColliders.Add(collider) && collider.Owner.GetOrNull<IDamage>() is { } target) targets.Add(target);
        }
    }

    protected override void OnTriggerBegin(Contact contact)
    {
        if (contact.Other.Owner.GetOrNull<WaterController>() is not { } water) return;
        if (fallIntoWater) Tweening.Call(SplashDelay, Splash, Owner).Unscaled().Id(this);
        rb2d.Mass = waterMass;
        if (underWater) return;
        water.WaterEffect();
        underWater = true;
        bubbleTrail.Owner.ActiveSelf = true;
    }

    void Splash()
    {
        if (!fallIntoWater) return;
        fallIntoWater = false;
        var splash = Templates.Create(WaterLayout.SplashPath, Owner.Parent);
        if (splash == null) return;
        splash.Position = position;
        Tweening.Call(SplashSeconds, splash.Destroy, splash);
    }
}
