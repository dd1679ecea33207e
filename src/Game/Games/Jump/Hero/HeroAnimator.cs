namespace PimbrelJump;

/// <summary>Moves the hero between standing, rising and falling by triggers, and lets his body give way when he lands.</summary>
public sealed class HeroAnimator : Component
{
    const float PressSeconds = 0.32f, Squash = 0.22f, Stretch = 0.16f;

    static readonly Dictionary<(string State, string Trigger), string> ways = new()
    {
        [("Idle", "jump")] = "Jump",
        [("Fall", "jump")] = "Jump",
        [("Jump", "fall")] = "Fall",
        [("Jump", "touchGround")] = "Idle",
        [("Fall", "touchGround")] = "Idle",
        [("Jump", "Bounce")] = "Idle",
        [("Fall", "Bounce")] = "Idle",
    };

    readonly Dictionary<string, IAnimatorState> states = new()
    {
        ["Idle"] = new PimbrelIdle(),
        ["Jump"] = new PimbrelJump(),
        ["Fall"] = new Pimbrel_NormalFallBehavior(),
    };

    /// <summary>What is pressed flat; its place is between his feet.</summary>
    public SceneObject figure = null!;

    public string State { get; private set; } = "Idle";

    public void SetTrigger(string trigger)
    {
        if (trigger == "Bounce") Press(Squash);
        else if (trigger == "jump") Press(-Stretch);
        if (!ways.TryGetValue((State, trigger), out var next)) return;
        State = next;
        states[next].Enter(this);
    }

    protected override void OnFrame() => states[State].Update(this);

    /// <summary>Presses him flat or, below 0, draws him long, and lets him swing back.</summary>
    void Press(float strength)
    {
        Tweens.Kill(figure);
        Tweening.Value(0, 1, PressSeconds, t =>
        {
            var press = strength * MathF.Cos(t * 2.5f * MathF.PI) * (1 - t) * (1 - t);
            figure.LocalScale = new Vector2(1 + press, 1 - press);
        }, figure).Ease(Ease.Linear);
    }
}
