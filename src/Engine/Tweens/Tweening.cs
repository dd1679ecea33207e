namespace Engine;

/// <summary>Creates tweens for scene objects and for plain values.</summary>
public static class Tweening
{
    public static Tween Value(float from, float to, float seconds, Action<float> set, object? target = null) =>
        new ValueTween<float>(target, seconds, () => from, _ => to, Lerp, set);

    /// <summary>Tweens a whole number.</summary>
    public static Tween Count(int from, int to, float seconds, Action<int> set, object? target = null) =>
        Value(0, 1, seconds, t => set((int)Math.Round(from + ((double)to - from) * t)), target);

    public static Tween Color(Color from, Color to, float seconds, Action<Color> set, object? target = null) =>
        new ValueTween<Color>(target, seconds, () => from, _ => to, Engine.Color.Lerp, set);

    /// <summary>Calls an action once after a delay; kill the tween to cancel it.</summary>
    public static Tween Call(float seconds, Action action, object? target = null) =>
        Value(0, 1, seconds, static _ => { }, target).OnDone(action);

    public static Tween MoveTo(this SceneObject o, Vector2 to, float seconds) =>
        Vector(o, seconds, () => o.Position, to, v => o.Position = v);
    public static Tween MoveXTo(this SceneObject o, float x, float seconds) =>
        Number(o, seconds, () => o.Position.X, x, v => o.Position = o.Position with { X = v });
    public static Tween MoveYTo(this SceneObject o, float y, float seconds) =>
        Number(o, seconds, () => o.Position.Y, y, v => o.Position = o.Position with { Y = v });
    public static Tween MoveLocalTo(this SceneObject o, Vector2 to, float seconds) =>
        Vector(o, seconds, () => o.LocalPosition, to, v => o.LocalPosition = v);
    public static Tween MoveLocalXTo(this SceneObject o, float x, float seconds) =>
        Number(o, seconds, () => o.LocalPosition.X, x, v => o.LocalPosition = o.LocalPosition with { X = v });
    public static Tween MoveLocalYTo(this SceneObject o, float y, float seconds) =>
        Number(o, seconds, () => o.LocalPosition.Y, y, v => o.LocalPosition = o.LocalPosition with { Y = v });
    public static Tween AnchorTo(this SceneObject o, Vector2 to, float seconds) =>
        Vector(o, seconds, () => o.MakeRect().AnchoredPosition, to, v => o.Rect.AnchoredPosition = v);
    public static Tween AnchorXTo(this SceneObject o, float x, float seconds) =>
        Number(o, seconds, () => o.MakeRect().AnchoredPosition.X, x,
            v => o.Rect.AnchoredPosition = o.Rect.AnchoredPosition with { X = v });
    public static Tween AnchorYTo(this SceneObject o, float y, float seconds) =>
        Number(o, seconds, () => o.MakeRect().AnchoredPosition.Y, y,
            v => o.Rect.AnchoredPosition = o.Rect.AnchoredPosition with { Y = v });
    public static Tween SizeTo(this SceneObject o, Vector2 to, float seconds) =>
        Vector(o, seconds, () => o.MakeRect().SizeDelta, to, v => o.Rect.SizeDelta = v);
    public static Tween ScaleTo(this SceneObject o, float to, float seconds) => o.ScaleTo(new Vector2(to), seconds);
    public static Tween ScaleTo(this SceneObject o, Vector2 to, float seconds) =>
        Vector(o, seconds, () => o.LocalScale, to, v => o.LocalScale = v);

    /// <summary>Rotates to an angle the shortest way.</summary>
    public static Tween RotateTo(this SceneObject o, float degrees, float seconds) =>
        new ValueTween<float>(o, seconds, () => o.LocalRotation,
            from => from + MathF.IEEERemainder(degrees - from, 360), Lerp, v => o.LocalRotation = v);

    /// <summary>Rotates by an angle, which may exceed a full turn.</summary>
    public static Tween RotateBy(this SceneObject o, float degrees, float seconds) =>
        new ValueTween<float>(o, seconds, () => o.LocalRotation, from => from + degrees, Lerp, v => o.LocalRotation = v);

    /// <summary>Rotates forever, one turn in the given seconds; a negative value reverses the direction.</summary>
    public static Tween Spin(this SceneObject o, float secondsPerTurn) =>
        o.RotateBy(360 * MathF.Sign(secondsPerTurn), MathF.Abs(secondsPerTurn)).Ease(Ease.Linear).Loops(-1);

    /// <summary>Moves to a position in one or more jumps.</summary>
    public static Tween JumpTo(this SceneObject o, Vector2 to, float height, int jumps, float seconds)
    {
        var from = Vector2.Zero;
        return Value(0, 1, seconds, t =>
        {
            var inJump = t >= 1 ? 0 : t * jumps % 1;
            o.Position = Vector2.Lerp(from, to, t) + new Vector2(0, 4 * height * inJump * (1 - inJump));
        }, o).OnStart(() => from = o.Position).Ease(Ease.Linear);
    }

    /// <summary>Shakes around the current position and returns to it.</summary>
    public static Tween Shake(this SceneObject o, float seconds, float strength,
        int vibrations = 10, float randomness = 90, bool fadeOut = true)
    {
        var start = Vector2.Zero;
        var angles = new float[Math.Max(vibrations, 1) + 1];
        return Value(0, 1, seconds, t =>
        {
            var swing = t * (angles.Length - 1);
            var index = Math.Min((int)swing, angles.Length - 2);
            var offset = strength * (fadeOut ? 1 - t : 1) * MathF.Sin((swing - index) * MathF.PI);
            o.LocalPosition = t >= 1 ? start : start + offset * new Vector2(MathF.Cos(angles[index]), MathF.Sin(angles[index]));
        }, o).Ease(Ease.Linear).OnStart(() =>
        {
            start = o.LocalPosition;
            var direction = Dice.Shared.NextSingle() * MathF.Tau;
            for (var i = 0; i < angles.Length; i++)
            {
                direction += MathF.PI + Dice.Between(-randomness, randomness) * (MathF.PI / 180);
                angles[i] = direction;
            }
        });
    }

    /// <summary>Makes the scale overshoot and swing back to where it was.</summary>
    public static Tween PunchScale(this SceneObject o, float strength, float seconds, int vibrations = 10, float elasticity = 1)
    {
        var start = Vector2.One;
        return Value(0, 1, seconds, t =>
        {
            var swing = MathF.Sin(t * vibrations * MathF.PI) * (1 - t);
            if (swing < 0) swing *= elasticity;
            o.LocalScale = t >= 1 ? start : start + new Vector2(strength * swing);
        }, o).Ease(Ease.Linear).OnStart(() => start = o.LocalScale);
    }

    /// <summary>Moves through world points at constant speed, along straight lines or a smooth curve.</summary>
    public static Tween FollowPath(this SceneObject o, IReadOnlyList<Vector2> points, float seconds,
        bool smooth = false, bool closed = false, Action<Vector2>? heading = null)
    {
        TravelPath? path = null;
        return Value(0, 1, seconds, t =>
        {
            o.Position = path!.At(t);
            heading?.Invoke(path.At(Math.Min(t + 0.01f, 1)) - path.At(Math.Max(t - 0.01f, 0)));
        }, o).OnStart(() => path = new TravelPath([o.Position, .. points], smooth, closed));
    }

    static Tween Vector(SceneObject o, float seconds, Func<Vector2> read, Vector2 to, Action<Vector2> write) =>
        new ValueTween<Vector2>(o, seconds, read, _ => to, Vector2.Lerp, write);

    static Tween Number(SceneObject o, float seconds, Func<float> read, float to, Action<float> write) =>
        new ValueTween<float>(o, seconds, read, _ => to, Lerp, write);

    static float Lerp(float a, float b, float t) => a + (b - a) * t;
}
