namespace Foundation;

/// <summary>The icons of a fly effect: the children of its object, each used by one flight at a time.</summary>
sealed class FlyingIcons(SceneObject holder)
{
    const float MinCurvature = 0.15f, MaxCurvature = 0.45f;

    /// <summary>
    /// Takes up to <paramref name="maxCount"/> idle icons. They become active at once, still invisible, so that no other flight takes them.
    /// </summary>
    public List<SceneObject> Take(int maxCount)
    {
        var taken = holder.Children.Where(static icon => !icon.ActiveSelf && icon.GetOrNull<Image>() != null).Take(maxCount).ToList();
        foreach (var icon in taken)
        {
            icon.ActiveSelf = true;
            icon.LocalScale = Vector2.Zero;
        }
        return taken;
    }

    public static void Show(SceneObject icon, Sprite? sprite, Vector2 position, float scale)
    {
        icon.Get<Image>().Sprite = sprite;
        icon.Position = position;
        icon.LocalScale = new Vector2(scale);
        icon.LocalRotation = 0;
    }

    /// <summary>
    /// Returns how far a flight curves to a random side, as a fraction of its length. Avoids curves that leave the screen.
    /// </summary>
    public static float PickCurvature(Vector2 from, Vector2 to)
    {
        var curvature = Dice.Between(MinCurvature, MaxCurvature);
        if (Dice.Shared.NextSingle() < 0.5f) curvature = -curvature;
        if (IsOnScreen(ControlPoint(from, to, curvature))) return curvature;
        return IsOnScreen(ControlPoint(from, to, -curvature)) ? -curvature : 0;
    }

    /// <summary>Returns the point at a fraction (0 to 1) of the curve between two points.</summary>
    public static Vector2 PointOnCurve(Vector2 from, Vector2 to, float curvature, float t)
    {
        var control = ControlPoint(from, to, curvature);
        return Vector2.Lerp(Vector2.Lerp(from, control, t), Vector2.Lerp(control, to, t), t);
    }

    static Vector2 ControlPoint(Vector2 from, Vector2 to, float curvature) =>
        (from + to) / 2 + new Vector2(from.Y - to.Y, to.X - from.X) * curvature;

    static bool IsOnScreen(Vector2 position) => Box.Around(Vector2.Zero, Canvas.Size).Contains(position);

    public void HideAll()
    {
        foreach (var icon in holder.Children)
        {
            if (icon.GetOrNull<Image>() != null)
                icon.ActiveSelf = false;
        }
    }
}
