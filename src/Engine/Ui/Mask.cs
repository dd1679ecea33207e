namespace Engine;

/// <summary>Clips everything below it to its rectangle, optionally with round corners or as a circle.</summary>
public sealed class Mask : Component
{
    public float CornerRadius { get; set; }
    public bool Circle { get; set; }

    /// <summary>Returns whether a position on the canvas is visible.</summary>
    internal bool Shows(Vector2 position)
    {
        if (Owner.RectOrNull is not { } rect || !rect.Contains(position)) return false;
        if (!Circle) return true;
        var area = rect.Local;
        return Vector2.Distance(Owner.FromWorld(position), area.Center) <= MathF.Min(area.Width, area.Height) / 2;
    }
}
