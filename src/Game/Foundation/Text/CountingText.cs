using System.Globalization;

/// <summary>
/// A balance that counts up or down to its true value, so that a reward can be banked at once while its icons still fly.
/// </summary>
public class CountingText : Component
{
    const float Seconds = 0.4f;

    int shown, goal;

    /// <summary>Shows a value at once.</summary>
    public void Show(int value)
    {
        Tweens.Kill(this);
        goal = value;
        Write(value);
    }

    /// <summary>Counts to a value, also while the game is paused; asking again for the same value changes nothing.</summary>
    public void CountTo(int value)
    {
        if (value == goal) return;
        Tweens.Kill(this);
        goal = value;
        Tweening.Count(shown, value, Seconds, Write, Owner).Ease(Ease.OutQuad).Unscaled().Id(this);
    }

    /// <summary>An action that shows one more part of the way to a value each time it is called.</summary>
    public Action InSteps(int value, int steps)
    {
        var (from, done) = (goal, 0);
        return () => CountTo(from + (int)((long)(value - from) * Math.Min(++done, steps) / Math.Max(steps, 1)));
    }

    protected override void OnDisable() => Show(goal);

    void Write(int value)
    {
        shown = value;
        if (Get<Label>() is { } label) label.Text = value.ToString(CultureInfo.InvariantCulture);
    }
}
