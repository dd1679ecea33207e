namespace Engine;

/// <summary>Shows what lies below it only inside its rectangle, rounded or as a circle when asked.</summary>
public sealed class Mask : Component
{
    public float CornerRadius { get; set; }
    public bool Circle { get; set; }

    /// <summary>Whether what lies at a place of the canvas is seen.</summary>
    internal bool Shows(Vector2 place)
    {
        if (Owner.Rect is not { } rect || !rect.Contains(place)) return false;
        if (!Circle) return true;
        var area = rect.Local;
        return Vector2.Distance(Owner.FromWorld(place), area.Centre) <= MathF.Min(area.Width, area.Height) / 2;
    }
}
