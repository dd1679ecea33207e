namespace Engine;

/// <summary>
/// Root of a UI: 1080 × 1920 reference pixels with the middle at (0, 0). The window always shows this shape and fills
/// the rest with bars, so a layout looks the same at every window size. All canvases share one space.
/// Those of a higher order lie on top; those below 0 lie behind the world.
/// </summary>
public sealed class Canvas : Component
{
    public static readonly Vector2 Size = new(1080, 1920);

    public int Order { get; set; }

    /// <summary>Whether pointers find anything on it.</summary>
    public bool TakesPointers { get; set; } = true;

    public static Vector2 ToScreen(Vector2 place) => (place + Size / 2) * (Screen.Height / Size.Y);

    public static Vector2 FromScreen(Vector2 screen) => screen * (Size.Y / Screen.Height) - Size / 2;

    protected override void OnCreate()
    {
        var rect = Owner.MakeRect();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0.5f);
        rect.SizeDelta = Size;
        rect.AnchoredPosition = Vector2.Zero;
    }
}
