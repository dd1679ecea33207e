namespace PimbrelJump;

/// <summary>
/// Switches the hero between standing, rising and falling on triggers, and squashes and stretches it as it lands and takes off.
/// </summary>
public sealed class HeroAnimator : Component
{
    const float DeformSeconds = 0.32f, Squash = 0.22f, Stretch = 0.16f;

    static readonly Dictionary<(string State, string Trigger), string> transitions = new()
    {
        [("Idle", "jump")] = "Jump",
        [("Fall", "jump")] = "Jump",
        [("Jump", "fall")] = "Fall",
        [("Jump", "touchGround")] = "Idle",
        [("Fall", "touchGround")] = "Idle",
        [("Jump", "Bounce")] = "Idle",
        [("Fall", "Bounce")] = "Idle",
    };

    /// <summary>The object that is squashed and stretched; its origin is between the hero's feet.</summary>
    public required SceneObject figure;

    readonly Dictionary<string, IAnimatorState> states = new()
    {
        ["Idle"] = new PimbrelIdle(),
        ["Jump"] = new PimbrelJump(),
        ["Fall"] = new Pimbrel_NormalFallBehavior(),
    };

    public string State { get; private set; } = "Idle";

    public void SetTrigger(string trigger)
    {
        if (trigger == "Bounce") Deform(Squash);
        else if (trigger == "jump") Deform(-Stretch);
        if (!transitions.TryGetValue((State, trigger), out var next)) return;
        State = next;
        states[next].Enter(this);
    }

    protected override void OnFrame() => states[State].Update(this);

    /// <summary>Squashes the hero, or stretches it if the strength is negative, and lets it spring back.</summary>
    void Deform(float strength)
    {
        Tweens.Kill(figure);
        Tweening.Value(0, 1, DeformSeconds, t =>
        {
            var amount = strength * MathF.Cos(t * 2.5f * MathF.PI) * (1 - t) * (1 - t);
            figure.LocalScale = new Vector2(1 + amount, 1 - amount);
        }, figure).Ease(Ease.Linear);
    }
}
