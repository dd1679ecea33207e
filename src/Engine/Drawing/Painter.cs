namespace Engine;

/// <summary>
/// Where renderers draw. All places are in the space of the object that is being drawn, y up.
/// Sprites are gathered into runs; everything else ends a run.
/// </summary>
public abstract class Painter
{
    /// <summary>From the space of the object being drawn to the target's pixels.</summary>
    public abstract Matrix3x2 Matrix { get; set; }

    /// <summary>Begins a renderer. One that stands where it stood in the last frame is put on whole pixels, which is sharper; one that moves is not, which is smoother.</summary>
    internal virtual void Start(in Matrix3x2 place, bool still) => Matrix = place;

    /// <summary>Multiplies the alpha of all that is drawn.</summary>
    public abstract float Alpha { get; set; }

    /// <summary>0 is full colour, 1 is grey.</summary>
    public abstract float Grey { get; set; }

    /// <summary>What is drawn now belongs together: a part without pixels is shown blurred for a moment, not left out.</summary>
    public bool KeepsTogether { get; set; }

    /// <summary>A whole picture stretched over an area.</summary>
    public abstract void Sprite(Sprite sprite, Box area, Color tint, bool flipX = false, bool flipY = false);

    /// <summary>A part of a picture, given in shares of its size from the lower left, over an area.</summary>
    public abstract void Part(Sprite sprite, Box part, Box area, Color tint);

    /// <summary>A picture whose borders keep their width (times the scale) while the middle is stretched.</summary>
    public abstract void Stretched(Sprite sprite, Box area, Color tint, float borderScale = 1, bool withMiddle = true);

    /// <summary>Triangles, with a picture when one is given; three indices a triangle. Those that repeat it must tell the scale at which it is seen.</summary>
    public abstract void Triangles(Sprite? sprite, ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> textureCoordinates, ReadOnlySpan<ushort> indices, Color tint, float scale = 0);

    public abstract void Fill(Box area, Color color, float cornerRadius = 0);
    public abstract void Polygon(ReadOnlySpan<Vector2> corners, Color color);
    public abstract void Line(ReadOnlySpan<Vector2> points, float width, Color color, bool closed = false);
    public abstract void Circle(Vector2 centre, float radius, Color color);

    /// <summary>
    /// A smooth surface over an area from coarse rows of thicknesses, the lowest first: it is there where they pass a quarter of 255,
    /// in one colour at its rim and in another where it is thick.
    /// </summary>
    public abstract void Surface(ReadOnlySpan<byte> thickness, int columns, Box area, Color rim, Color inside);

    /// <summary>Set text, hanging from its upper left corner.</summary>
    public abstract void Text(TextBlock text, Vector2 topLeft, Color tint);

    /// <summary>Draws only inside an area until the matching <see cref="PopClip"/>.</summary>
    public abstract void PushClip(Box area, float cornerRadius = 0);
    public abstract void PushClipCircle(Vector2 centre, float radius);
    public abstract void PopClip();

    /// <summary>Until <see cref="PopFade"/>, what is drawn in an area becomes one picture, so that nothing shines through its parts when it fades.</summary>
    public abstract void PushFade(Box area, float alpha);
    public abstract void PopFade();
}
