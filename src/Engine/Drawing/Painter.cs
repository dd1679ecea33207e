namespace Engine;

/// <summary>
/// What renderers draw on. All positions are in the space of the object being drawn, y up.
/// Sprites are batched into runs; everything else ends a run.
/// </summary>
public abstract class Painter
{
    /// <summary>Transforms from the space of the object being drawn to the target's pixels.</summary>
    public abstract Matrix3x2 Matrix { get; set; }

    /// <summary>Factor for the alpha of everything that is drawn.</summary>
    public abstract float Alpha { get; set; }

    /// <summary>0 is full colour, 1 is grey.</summary>
    public abstract float Grey { get; set; }

    /// <summary>Whether the parts drawn now belong together: one that isn't rasterised yet is blurred for a moment, not left out.</summary>
    public bool KeepsTogether { get; set; }

    /// <summary>
    /// Prepares to draw a renderer. One that hasn't moved since the last frame is aligned to whole pixels:
    /// that is sharper, but would make movement jerky.
    /// </summary>
    internal virtual void Start(in Matrix3x2 transform, bool still) => Matrix = transform;

    /// <summary>Draws a whole sprite, stretched over an area.</summary>
    public abstract void Sprite(Sprite sprite, Box area, Color tint, bool flipX = false, bool flipY = false);

    /// <summary>Draws a part of a sprite, in fractions of its size from the lower left, over an area.</summary>
    public abstract void Part(Sprite sprite, Box part, Box area, Color tint);

    /// <summary>Draws a sprite whose borders keep their width (times the scale) while the centre is stretched.</summary>
    public abstract void Stretched(Sprite sprite, Box area, Color tint, float borderScale = 1, bool withCenter = true);

    /// <summary>
    /// Draws triangles, three indices each, with an optional sprite. If they repeat it, the scale at which it appears has to be given.
    /// </summary>
    public abstract void Triangles(Sprite? sprite, ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> textureCoordinates,
        ReadOnlySpan<ushort> indices, Color tint, float scale = 0);

    public abstract void Fill(Box area, Color color, float cornerRadius = 0);
    public abstract void Polygon(ReadOnlySpan<Vector2> corners, Color color);
    public abstract void Line(ReadOnlySpan<Vector2> points, float width, Color color, bool closed = false);
    public abstract void Circle(Vector2 center, float radius, Color color);

    /// <summary>Draws a text, given its upper left corner.</summary>
    public abstract void Text(TextBlock text, Vector2 topLeft, Color tint);

    /// <summary>Draws only inside an area until the matching <see cref="PopClip"/>.</summary>
    public abstract void PushClip(Box area, float cornerRadius = 0);
    public abstract void PushClipCircle(Vector2 center, float radius);
    public abstract void PopClip();

    /// <summary>
    /// Draws an area as one layer until <see cref="PopFade"/>, so that its parts don't show through each other when it fades.
    /// </summary>
    public abstract void PushFade(Box area, float alpha);
    public abstract void PopFade();
}
