namespace Engine;

/// <summary>
/// The anchored rectangle of a UI object. Anchors are fractions of the parent's rectangle (0,0 is its lower left corner);
/// the size is the anchored part of the parent plus <see cref="SizeDelta"/>; <see cref="AnchoredPosition"/> is
/// the offset of the pivot from the point at the same fraction of the anchored area.
/// </summary>
public sealed class UiRect
{
    readonly SceneObject owner;
    Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f);
    Vector2 anchoredPosition, sizeDelta = new(100);

    internal UiRect(SceneObject owner)
    {
        this.owner = owner;
        owner.MarkMoved();
    }

    public SceneObject Owner => owner;

    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Set(ref anchoredPosition, value); }
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }

    /// <summary>The size in reference pixels; setting it changes only <see cref="SizeDelta"/>.</summary>
    public Vector2 Size
    {
        get => ParentSize * (anchorMax - anchorMin) + sizeDelta;
        set => SizeDelta = value - ParentSize * (anchorMax - anchorMin);
    }

    /// <summary>The rectangle in the object's own space, where the pivot is (0, 0).</summary>
    public Box Local
    {
        get
        {
            var size = Size;
            return new Box(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>Distance from the lower left anchor to the rectangle's lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - pivot);
        }
    }

    /// <summary>Distance from the upper right anchor to the rectangle's upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * pivot;
        }
    }

    /// <summary>Position of the pivot in the parent's own space.</summary>
    internal Vector2 PivotPosition
    {
        get
        {
            var parent = owner.Parent?.RectOrNull;
            if (parent == null) return anchoredPosition;
            return parent.Size * (anchorMin + (anchorMax - anchorMin) * pivot - parent.pivot) + anchoredPosition;
        }
    }

    Vector2 ParentSize => owner.Parent?.RectOrNull?.Size ?? Vector2.Zero;

    /// <summary>Returns whether a world point lies in the rectangle.</summary>
    public bool Contains(Vector2 world) =>
        Matrix3x2.Invert(owner.WorldMatrix, out var inverse) && Local.Contains(Vector2.Transform(world, inverse));

    internal void CopyTo(UiRect other)
    {
        other.anchorMin = anchorMin;
        other.anchorMax = anchorMax;
        other.pivot = pivot;
        other.anchoredPosition = anchoredPosition;
        other.sizeDelta = sizeDelta;
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        owner.MarkMoved();
    }
}
