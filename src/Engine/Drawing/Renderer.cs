namespace Engine;

/// <summary>
/// Anything visible. In the world, the drawing order follows from sorting layer, sorting order and position in the tree;
/// below a <see cref="Canvas"/> only from the position in the tree, later objects being on top.
/// </summary>
public abstract class Renderer : Component
{
    float? pixelsPerUnit;

    public int SortingLayer { get; set; }
    public int SortingOrder { get; set; }
    public Color Tint { get; set; } = Color.White;

    /// <summary>0 is full colour, 1 is grey.</summary>
    public float Grey { get; set; }

    /// <summary>Sprite pixels per unit: 100 in the world, 1 below a canvas, unless set.</summary>
    public float PixelsPerUnit
    {
        get => pixelsPerUnit ?? (Owner.RectOrNull != null || Owner.FindAbove<Canvas>() != null ? 1 : 100);
        set => pixelsPerUnit = value;
    }

    /// <summary>The transform to the target's pixels with which it was last drawn.</summary>
    internal Matrix3x2 LastTransform { get; set; }

    /// <summary>The drawn area in the object's own space, used to skip what is out of sight.</summary>
    public abstract Box LocalBounds { get; }

    /// <summary>Draws in the object's own space.</summary>
    public abstract void Draw(Painter painter);
}
