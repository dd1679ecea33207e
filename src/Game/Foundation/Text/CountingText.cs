/// <summary>
/// A balance that counts up or down to its true value, so that a reward can be banked at once while its icons still fly.
/// </summary>
public class CountingText : Component
{
    const float Seconds = 0.4f;

    /// <summary>The true value, and the part of it whose icons haven't landed.</summary>
    int balance, flying;
    int shown, goal;

    /// <summary>Shows a value at once.</summary>
    public void Show(int value)
    {
        balance = value;
        ShowGoal();
    }

    /// <summary>Counts to a value, also while the game is paused; asking again for the same value changes nothing.</summary>
    public void CountTo(int value)
    {
        balance = value;
        if (balance - flying == goal) return;
        Tweens.Kill(this);
        goal = balance - flying;
        Tweening.Count(shown, goal, Seconds, Write, Owner).Ease(Ease.OutQuad).Unscaled().Id(this);
    }

    /// <summary>Takes a value that icons bring. The result tells which share of them has landed, and the number follows.</summary>
    public Action<float> Await(int value)
    {
        var (rise, landed) = (value - balance, 0);
        flying += rise;
        balance = value;
        return share =>
        {
            var before = landed;
            landed = (int)((double)rise * share);
            flying -= landed - before;
            CountTo(balance);
        };
    }

    protected override void OnDisable() => ShowGoal();

    void ShowGoal()
    {
        Tweens.Kill(this);
        Write(goal = balance - flying);
    }

    void Write(int value)
    {
        shown = value;
        if (Get<Label>() is { } label) label.SetValue(value);
    }
}
