using System.Collections;

public sealed partial class WindowAnimator
{
    // Height that each step reaches, and its speed in steps per second
    static readonly (float Height, float Rate)[] bounce = [(10, 20), (-5, 15), (2.5f, 10), (0, 10)];

    /// <summary>Shakes the contents up and down.</summary>
    public void bounceOnDamage()
    {
        if (Owner.IsActive && contents != null) Run(statBounceOnDamage());
    }

    public IEnumerator statBounceOnDamage()
    {
        var from = 0f;
        foreach (var (to, rate) in bounce)
        {
            var start = from;
            yield return Over(1 / rate,
                progress => contents!.LocalPosition = contents.LocalPosition with { Y = Lerp(start, to, progress) });
            from = to;
        }
    }
}
