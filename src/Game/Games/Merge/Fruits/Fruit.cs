using MergeBoard;

/// <summary>A fruit. It hangs above the jar, falls, and merges with another of its size into a larger one.</summary>
public partial class Fruit : Component
{
    const float QuietTime = 0.5f;

    public SpriteRenderer spriteRenderer = null!;
    public bool inIce;
    public FruitType fruitType;
    public Body rb2d = null!;
    public FruitItemObjectSO fruitItem = null!;
    public SceneObject? highlightObj;
    public FruitCollisionHandle[] fruitCollisions = [];

    /// <summary>Whether the fruit hangs in place and can follow the finger.</summary>
    public bool isReadyToDrop;

    /// <summary>Whether the fruit is already merging, in a cup or the target of a bomb, and can no longer merge.</summary>
    public bool hasCollided;

    /// <summary>Whether the fruit has touched anything yet.</summary>
    public bool hasContacted;

    /// <summary>Whether the fruit was dropped into the jar, or placed there by the level.</summary>
    public bool isDropped;
    public Vector2 lastVelocity;
    public bool isInitialized;

    /// <summary>Time until which the fruit may be above the line.</summary>
    public float dropTimer;

    /// <summary>Time until which the fruit's landing makes no sound.</summary>
    public float timer;

    /// <summary>Mass of the fruit once it has been under water.</summary>
    public float waterMass;
    public bool underWater;

    /// <summary>Whether the fruit will splash when it hits the water.</summary>
    public bool fallIntoWater;
    public Particles? bubbleTrail;
    public Box bounds;

    /// <summary>Squashes the fruit's sprite on impact.</summary>
    public Jelly jelly = null!;
    public FruitFace face = null!;

    CircleCollider? _cirCol;

    /// <summary>Raised when two fruits of the same size touch.</summary>
    public static event Action<Fruit, Fruit>? onCollisionWithFruit;

    static Fruit() => Statics.OnReset(static () =>
    {
        onCollisionWithFruit = null;
        damagedColliders.Clear();
    });

    public CircleCollider CircleCollider => _cirCol ??= Get<CircleCollider>();
    public Vector2 position => Owner.Position;

    public float Radius() => CircleCollider.Radius;

    public void Initialize()
    {
        if (isInitialized) return;
        rb2d = Get<Body>();
        hasCollided = hasContacted = false;
        fruitCollisions = [.. Owner.GetAllBelow<FruitCollisionHandle>(withInactive: true)];
        foreach (var handle in fruitCollisions) handle.Initialize(this);
        DisablePhysic();
        if (highlightObj != null) highlightObj.ActiveSelf = false;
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
        isDropped = fallIntoWater = true;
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
}
