namespace Foundation;

/// <summary>
/// A balance that counts up or down to its actual value, so that a reward can be credited while its icons are still flying.
/// </summary>
public sealed class CountingText : Component
{
    const float Duration = 0.4f;

    /// <summary>The actual balance.</summary>
    int balance;

    /// <summary>The part of the balance whose icons haven't landed.</summary>
    int flying;
    int shown, goal;

    /// <summary>Shows a value without counting.</summary>
    public void Show(int value)
    {
        balance = value;
        ShowGoal();
    }

    /// <summary>Counts to a value, even while the game is paused. Calling it again with the same value has no effect.</summary>
    public void CountTo(int value)
    {
        balance = value;
        if (balance - flying == goal) return;
        Tweens.Kill(this);
        goal = balance - flying;
        Tweening.Count(shown, goal, Duration, Write, Owner).Ease(Ease.OutQuad).Unscaled().Id(this);
    }

    /// <summary>
    /// Sets a balance, but shows its increase only as icons land. Pass the fraction that has landed to the returned callback.
    /// </summary>
    public Action<float> CountAsIconsLand(int value)
    {
        var increase = value - balance;
        var landed = 0;
        flying += increase;
        balance = value;
        return fraction =>
        {
            var before = landed;
            landed = (int)((double)increase * fraction);
            flying -= landed - before;
            CountTo(balance);
        };
    }

    protected override void OnDisable() => ShowGoal();

    void ShowGoal()
    {
        Tweens.Kill(this);
        goal = balance - flying;
        Write(goal);
    }

    void Write(int value)
    {
        shown = value;
        if (GetOrNull<Label>() is { } label) label.SetValue(value);
    }
}
