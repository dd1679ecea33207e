namespace Engine;

/// <summary>The game's picture in the window: portrait, as large as fits, with bars where the window has another shape.</summary>
public static class Screen
{
    /// <summary>
    /// How much a canvas that fills the window may be enlarged: in a slightly too tall window its sides are cut off to avoid bars.
    /// </summary>
    const float MaxOverscan = 1.08f;

    /// <summary>
    /// Widest gap beside the picture, in pixels, that is closed by enlarging it: rounding the window's size can leave one.
    /// </summary>
    const float MaxGap = 2;

    /// <summary>Colour of the window around the picture.</summary>
    public static readonly Color BarColor = Color.Hex("#4A2B52");

    static Screen() => Statics.OnReset(() =>
    {
        RoomAbove = 0;
        RoomBelow = 0;
        TopInset = 0;
        SideSprite = null;
        Glow = null;
    });

    /// <summary>A sprite as large as the picture, repeated on each side of it, over <see cref="BarColor"/>.</summary>
    public static Sprite? SideSprite { get; set; }

    /// <summary>Drawn over <see cref="SideSprite"/> to the right of the picture and, mirrored, to its left.</summary>
    public static Sprite? Glow { get; set; }

    /// <summary>Width of the picture in pixels of the target.</summary>
    public static float Width { get; internal set; } = 540;

    /// <summary>Height of the picture in pixels of the target.</summary>
    public static float Height { get; internal set; } = 960;

    /// <summary>Pixels per inch; 160 is a standard screen.</summary>
    public static float Dpi { get; internal set; } = 160;

    /// <summary>Reference pixels kept free above the picture, for canvases outside it.</summary>
    public static float RoomAbove { get; set; }

    /// <summary>Reference pixels kept free below the picture, for canvases outside it.</summary>
    public static float RoomBelow { get; set; }

    /// <summary>Pixels at the top of the picture that the device covers, for example with a notch; 0 in a window.</summary>
    public static float TopInset { get; set; }

    /// <summary>Returns a screenshot as PNG; set by the host.</summary>
    public static Func<byte[]> TakeScreenshot { get; internal set; } = static () => [];

    /// <summary>The picture and the room above and below it, in the picture's pixels.</summary>
    internal static Box Area
    {
        get
        {
            var scale = Height / Canvas.Size.Y;
            return new Box(0, -RoomBelow * scale, Width, Height + (RoomAbove + RoomBelow) * scale);
        }
    }

    /// <summary>Transforms a canvas that fills the window to the target.</summary>
    internal static Matrix3x2 WindowFilling { get; private set; }

    /// <summary>Fits the picture into a target; returns the transform from its pixels, y up, to those of the target, y down.</summary>
    internal static Matrix3x2 Fit(float width, float height)
    {
        var fillScale = MathF.Min(width / Canvas.Size.X * MaxOverscan, height / Canvas.Size.Y);
        WindowFilling = new Matrix3x2(fillScale, 0, 0, -fillScale, width / 2, height / 2);
        var totalHeight = Canvas.Size.Y + RoomAbove + RoomBelow;
        var scale = MathF.Min(width / Canvas.Size.X, height / totalHeight);
        var maxScale = MathF.Max(width / Canvas.Size.X, height / totalHeight);
        if ((maxScale - scale) * totalHeight < MaxGap) scale = maxScale;
        Width = Canvas.Size.X * scale;
        Height = Canvas.Size.Y * scale;
        return new Matrix3x2(1, 0, 0, -1, (width - Width) / 2, (height + Height + (RoomAbove - RoomBelow) * scale) / 2);
    }
}
