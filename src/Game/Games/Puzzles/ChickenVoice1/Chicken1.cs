namespace Fazzle;

/// <summary>The chicken's body: what it stands on, what it touches, and how it looks.</summary>
public sealed class Chicken1 : Component
{
    public const int GroundLayer = 8;
    public const string LoseZone = "LoseZone", WinZone = "WinZone";
    const float SecondsToLand = 0.12f, FootHeight = 0.08f;

    static readonly Vector2 feetSize = new(0.5f, 0.14f);

    public required RigRenderer anim;
    public required Body rb;
    public bool isGround;

    /// <summary>Horizontal speed of the ground under the chicken.</summary>
    public float groundSpeed;

    readonly List<Collider> groundColliders = [];
    ChickenVoice1 chickenVoice = null!;

    /// <summary>Seconds since the chicken last landed.</summary>
    float validTimer;

    /// <summary>Updates what the chicken stands on, which is nothing while it rises.</summary>
    internal void CheckGround()
    {
        var wasGround = isGround;
        Physics.InBox(Owner.Position + new Vector2(0, -FootHeight / 2), feetSize, 0, groundColliders, 1 << GroundLayer);
        var ground = groundColliders.Find(static c => !c.IsTrigger);
        var groundVelocity = ground?.Body?.Velocity ?? Vector2.Zero;
        isGround = ground != null && rb.Velocity.Y - groundVelocity.Y < 0.5f;
        groundSpeed = isGround ? groundVelocity.X : 0;
        if (!isGround) return;
        foreach (var collider in groundColliders) collider.GetOrNull<Bridge1>()?.Shake();
        if (wasGround) return;
        validTimer = 0;
        anim.Play("landing");
    }

    protected override void OnCreate() => chickenVoice = Owner.FindAbove<ChickenVoice1>()!;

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
