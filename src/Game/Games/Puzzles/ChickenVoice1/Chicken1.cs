namespace Fazzle;

/// <summary>The chicken's body: what it stands on, what it touches, and how it looks.</summary>
public sealed class Chicken1 : Component
{
    public const int GroundLayer = 8;
    public const string LoseZone = "LoseZone", WinZone = "WinZone";
    const float SecondsToLand = 0.12f, FootHeight = 0.08f;

    static readonly Vector2 feet = new(0.5f, 0.14f);

    public ChickenVoice1 chickenVoice = null!;
    public RigRenderer anim = null!;
    public Body rb = null!;
    public bool isGround;

    /// <summary>How fast the ground under it moves.</summary>
    public float groundSpeed;

    readonly List<Collider> under = [];
    float validTimer;

    /// <summary>Updates what the chicken stands on, which is nothing while it rises.</summary>
    internal void FeelGround()
    {
        var wasGround = isGround;
        Physics.InBox(Owner.Position + new Vector2(0, -FootHeight / 2), feet, 0, under, 1 << GroundLayer);
        var carrier = under.Find(static c => !c.IsTrigger);
        var carried = carrier?.Body?.Velocity ?? Vector2.Zero;
        isGround = carrier != null && rb.Velocity.Y - carried.Y < 0.5f;
        groundSpeed = isGround ? carried.X : 0;
        if (!isGround) return;
        foreach (var piece in under) piece.Get<Bridge1>()?.Shake();
        if (wasGround) return;
        validTimer = 0;
        anim.Play("landing");
    }

    protected override void OnFrame()
    {
        if (chickenVoice.IsDecided) return;
        validTimer += Time.Delta;
        if (!isGround) Show(rb.Velocity.Y > 0 ? "jump" : "idleJump");
        else if (validTimer > SecondsToLand) Show(MathF.Abs(rb.Velocity.X - groundSpeed) > 0.3f ? "run" : "idle");
    }

    protected override void OnTriggerBegin(Contact contact)
    {
        if (contact.Other.Owner.Tag == LoseZone) chickenVoice.Lose(Owner.Position);
        else if (contact.Other.Owner.Tag == WinZone) chickenVoice.Win();
    }

    void Show(string animation)
    {
        if (anim.Current()?.Animation != animation) anim.Play(animation, loop: animation != "jump");
    }
}
