namespace Engine;

/// <summary>A curve through keyframes, smooth between them and constant before the first and after the last.</summary>
public sealed class Curve(params (float Time, float Value)[] keys)
{
    public static readonly Curve Linear = new((0, 0), (1, 1)) { IsStraight = true };

    /// <summary>Whether it interpolates linearly between the keyframes.</summary>
    public bool IsStraight { get; init; }

    public float At(float time)
    {
        if (keys.Length == 0) return 0;
        if (time <= keys[0].Time) return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time > keys[i].Time) continue;
            var from = keys[i - 1];
            var to = keys[i];
            var t = to.Time == from.Time ? 1 : (time - from.Time) / (to.Time - from.Time);
            return from.Value + (to.Value - from.Value) * (IsStraight ? t : t * t * (3 - 2 * t));
        }
        return keys[^1].Value;
    }
}
