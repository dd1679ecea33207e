using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The arrangement of a stack's children.</summary>
public enum StackLayout { Across, Down, Grid }

/// <summary>Lays its active children out in a row, a column or a grid.</summary>
public sealed class Stack : Component
{
    /// <summary>How many stacks can be nested and still be laid out within one frame.</summary>
    const int MaxNesting = 8;

    static readonly List<Stack> live = [];

    int arrangedHash;

    static Stack() => Statics.OnReset(live.Clear);

    public StackLayout Layout { get; set; } = StackLayout.Down;
    public Vector2 Gap { get; set; }

    /// <summary>Space to the edges of the rectangle.</summary>
    public Border Padding { get; set; }

    /// <summary>Alignment of the children if there is spare room, from (0, 0) at the lower left to (1, 1) at the upper right.</summary>
    public Vector2 Alignment { get; set; } = new(0.5f, 1);

    /// <summary>Size of every cell of a grid; 0 keeps the children's sizes.</summary>
    public Vector2 Cell { get; set; }

    /// <summary>Number of columns of a grid; 0 means as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>Whether the children are stretched perpendicular to the stacking direction.</summary>
    public bool StretchChildren { get; set; }

    /// <summary>Whether its own rectangle becomes as large as its content in the stacking direction.</summary>
    public bool FitOwnSize { get; set; }

    protected override void OnEnable() => live.Add(this);
    protected override void OnDisable() => live.Remove(this);

    /// <summary>Lays out every stack in which something changed; a stack may change the size of the one around it.</summary>
    internal static void ArrangeChanged()
    {
        for (var pass = 0; pass < MaxNesting; pass++)
        {
            var hasChanged = false;
            for (var i = live.Count - 1; i >= 0; i--)
            {
                if (live[i].LayoutHash() == live[i].arrangedHash) continue;
                live[i].Arrange();
                hasChanged = true;
            }
            if (!hasChanged) return;
        }
    }

    /// <summary>Updates the layout now; otherwise that happens before drawing if something has changed.</summary>
    public void Arrange()
    {
        if (Owner.RectOrNull is not { } rect) return;
        var count = 0;
        var largest = Vector2.Zero;
        var sum = Vector2.Zero;
        foreach (var child in Owner.ChildList)
        {
            if (!IsIncluded(child)) continue;
            count++;
            largest = Vector2.Max(largest, child.Rect.Size);
            sum += child.Rect.Size;
        }
        var padding = new Vector2(Padding.Left + Padding.Right, Padding.Bottom + Padding.Top);
        if (Layout == StackLayout.Grid) ArrangeGrid(rect, count, padding, largest);
        else ArrangeLine(rect, sum + Gap * Math.Max(count - 1, 0), padding);
        arrangedHash = LayoutHash();
    }

    void ArrangeLine(UiRect rect, Vector2 length, Vector2 padding)
    {
        var isHorizontal = Layout == StackLayout.Across;
        if (FitOwnSize)
            rect.Size = isHorizontal ? rect.Size with { X = length.X + padding.X } : rect.Size with { Y = length.Y + padding.Y };

        var inner = InnerArea(rect);
        var x = inner.X + (inner.Width - length.X) * Alignment.X;
        var top = inner.Top - (inner.Height - length.Y) * (1 - Alignment.Y);
        foreach (var child in Owner.ChildList)
        {
            if (!IsIncluded(child)) continue;
            var childRect = child.Rect;
            if (StretchChildren)
                childRect.Size = isHorizontal ? childRect.Size with { Y = inner.Height } : childRect.Size with { X = inner.Width };
            var size = childRect.Size;
            if (isHorizontal)
            {
                MoveTo(child, new Vector2(x, inner.Y + (inner.Height - size.Y) * Alignment.Y));
                x += size.X + Gap.X;
            }
            else
            {
                top -= size.Y;
                MoveTo(child, new Vector2(inner.X + (inner.Width - size.X) * Alignment.X, top));
                top -= Gap.Y;
            }
        }
    }

    void ArrangeGrid(UiRect rect, int count, Vector2 padding, Vector2 largest)
    {
        var cell = new Vector2(Cell.X > 0 ? Cell.X : largest.X, Cell.Y > 0 ? Cell.Y : largest.Y);
        var step = cell + Gap;
        var columns = Columns > 0 ? Columns : ColumnsThatFit(rect.Size.X - padding.X, step.X);
        var rows = (count + columns - 1) / columns;
        var block = new Vector2(Math.Min(columns, count), rows) * step - Gap;
        if (FitOwnSize) rect.Size = rect.Size with { Y = MathF.Max(block.Y, 0) + padding.Y };

        var inner = InnerArea(rect);
        var left = inner.X + (inner.Width - block.X) * Alignment.X;
        var top = inner.Top - (inner.Height - block.Y) * (1 - Alignment.Y);
        var index = 0;
        foreach (var child in Owner.ChildList)
        {
            if (!IsIncluded(child)) continue;
            var childRect = child.Rect;
            if (Cell != Vector2.Zero) childRect.Size = cell;
            var column = index % columns;
            var row = index / columns;
            var position = new Vector2(left + column * step.X, top - row * step.Y - cell.Y);
            MoveTo(child, position + (cell - childRect.Size) / 2);
            index++;
        }
    }

    int ColumnsThatFit(float width, float step)
    {
        const float tolerance = 0.01f;
        return Math.Max(1, (int)((width + Gap.X + tolerance) / MathF.Max(step, 1)));
    }

    Box InnerArea(UiRect rect)
    {
        var area = rect.Local;
        return new Box(area.X + Padding.Left, area.Y + Padding.Bottom,
            area.Width - Padding.Left - Padding.Right, area.Height - Padding.Bottom - Padding.Top);
    }

    static bool IsIncluded(SceneObject child) => child is { ActiveSelf: true, RectOrNull: not null, IsDestroyed: false };

    static void MoveTo(SceneObject child, Vector2 lowerLeft)
    {
        var local = child.Rect.Local;
        child.LocalPosition = lowerLeft - new Vector2(local.X, local.Y);
    }

    /// <summary>Returns a hash of everything that the layout depends on.</summary>
    int LayoutHash()
    {
        var hash = new HashCode();
        hash.Add(HashCode.Combine(Layout, Gap, Padding, Alignment, Cell, Columns, StretchChildren, FitOwnSize));
        hash.Add(Owner.RectOrNull?.Size ?? Vector2.Zero);
        foreach (var child in Owner.ChildList)
        {
            if (!IsIncluded(child)) continue;
            hash.Add(RuntimeHelpers.GetHashCode(child));
            hash.Add(child.Rect.Size);
        }
        return hash.ToHashCode();
    }
}
