namespace Engine;

/// <summary>Easing functions for tweens.</summary>
public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic,
    InBounce, OutBounce,
    /// <summary>Flickers between start and end, and stops at the end.</summary>
    Flash,
    /// <summary>Like <see cref="Flash"/>, growing stronger.</summary>
    InFlash,
}

/// <summary>Computes the easing functions.</summary>
public static class Easing
{
    const float Overshoot = 1.70158f;

    /// <summary>Returns the eased progress for a linear progress; exactly 0 at 0 and 1 at 1.</summary>
    public static float At(this Ease ease, float t)
    {
        if (t <= 0) return 0;
        if (t >= 1) return 1;
        return ease switch
        {
            Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
            Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
            Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
            Ease.InQuad => t * t,
            Ease.OutQuad => 1 - Power(1 - t, 2),
            Ease.InOutQuad => InOut(t, 2),
            Ease.InCubic => Power(t, 3),
            Ease.OutCubic => 1 - Power(1 - t, 3),
            Ease.InOutCubic => InOut(t, 3),
            Ease.InQuart => Power(t, 4),
            Ease.OutQuart => 1 - Power(1 - t, 4),
            Ease.InOutQuart => InOut(t, 4),
            Ease.InQuint => Power(t, 5),
            Ease.OutQuint => 1 - Power(1 - t, 5),
            Ease.InOutQuint => InOut(t, 5),
            Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
            Ease.OutExpo => 1 - MathF.Pow(2, -10 * t),
            Ease.InOutExpo => t < 0.5f ? MathF.Pow(2, 20 * t - 10) / 2 : 1 - MathF.Pow(2, 10 - 20 * t) / 2,
            Ease.InBack => Back(t),
            Ease.OutBack => 1 - Back(1 - t),
            Ease.InOutBack => t < 0.5f ? Back(2 * t) / 2 : 1 - Back(2 - 2 * t) / 2,
            Ease.InElastic => 1 - OutElastic(1 - t),
            Ease.OutElastic => OutElastic(t),
            Ease.InBounce => 1 - OutBounce(1 - t),
            Ease.OutBounce => OutBounce(t),
            Ease.Flash => Flicker(t),
            Ease.InFlash => Flicker(t) * t,
            _ => t,
        };
    }

    static float Power(float x, int n)
    {
        var result = x;
        for (var i = 1; i < n; i++) result *= x;
        return result;
    }

    static float InOut(float t, int n) => t < 0.5f ? Power(2 * t, n) / 2 : 1 - Power(2 - 2 * t, n) / 2;

    static float Back(float t) => t * t * ((Overshoot + 1) * t - Overshoot);

    static float OutElastic(float t) => MathF.Pow(2, -10 * t) * MathF.Sin((t - 0.075f) * 2 * MathF.PI / 0.3f) + 1;

    static float OutBounce(float t)
    {
        const float strength = 7.5625f, width = 2.75f;
        if (t < 1 / width) return Parabola(t);
        if (t < 2 / width) return Parabola(t - 1.5f / width) + 0.75f;
        if (t < 2.5f / width) return Parabola(t - 2.25f / width) + 0.9375f;
        return Parabola(t - 2.625f / width) + 0.984375f;

        static float Parabola(float x) => strength * x * x;
    }

    /// <summary>Returns the progress of five half swings; the last one ends at 1.</summary>
    static float Flicker(float t)
    {
        var swing = t * 5;
        var part = swing % 1;
        return (int)swing % 2 == 0 ? part : 1 - part;
    }
}
