/*
 * Positions a stack's children in a row, a column or a grid. Enabled stacks register in a shared
 * list, and ArrangeChanged compares the current State hash of each with the one stored by its last
 * Arrange. Arrange measures the children, hands over to ArrangeLine or ArrangeGrid, which may
 * resize the stack and its children, and then stores the new hash.
 */
namespace Engine;

public sealed partial class Stack
{
    const int DeepestNesting = 8;

    static readonly List<Stack> live = [];

    int seen;

    static Stack() => Statics.OnReset(live.Clear);

    protected override void OnEnable() => live.Add(this);
    protected override void OnDisable() => live.Remove(this);

    /// <summary>Lays out every stack in which something changed; a stack may change the size of the one around it.</summary>
    internal static void ArrangeChanged()
    {
        // Resizing an inner stack changes the hash of the one around it, so passes repeat until
        // one finds nothing to do; the limit stops layouts that don't settle.
        for (var pass = 0; pass < DeepestNesting; pass++)
        {
            var hasChanged = false;
            for (var i = live.Count - 1; i >= 0; i--)
            {
                if (live[i].State() == live[i].seen) continue;
                live[i].Arrange();
                hasChanged = true;
            }
            if (!hasChanged) return;
        }
    }

    /// <summary>Updates the layout now; otherwise that happens before drawing if something has changed.</summary>
    public void Arrange()
    {
        if (Owner.Rect is not { } rect) return;
        var count = 0;
        var (largest, sum) = (Vector2.Zero, Vector2.Zero);
        foreach (var child in Owner.ChildList)
        {
            if (!Counts(child)) continue;
            count++;
            largest = Vector2.Max(largest, child.Rect!.Size);
            sum += child.Rect.Size;
        }
        var edges = new Vector2(Padding.Left + Padding.Right, Padding.Bottom + Padding.Top);
        if (Way == StackWay.Grid) ArrangeGrid(rect, count, edges, largest);
        else ArrangeLine(rect, sum + Gap * Math.Max(count - 1, 0), edges);
        // Taken last, because the layout itself may change sizes that are hashed; an earlier hash
        // would cause another round.
        seen = State();
    }

    void ArrangeLine(UiRect rect, Vector2 length, Vector2 edges)
    {
        var isAcross = Way == StackWay.Across;
        // Must come before Room, so that the positions below use the new size.
        if (FitOwnSize) rect.Size = isAcross ? rect.Size with { X = length.X + edges.X } : rect.Size with { Y = length.Y + edges.Y };
        var room = Room(rect);
        var x = room.X + (room.Width - length.X) * Alignment.X;
        // At Alignment.Y 1 the children start at the top edge; at 0 they start lower by all the
        // spare height.
        var top = room.Top - (room.Height - length.Y) * (1 - Alignment.Y);
        foreach (var child in Owner.ChildList)
        {
            if (!Counts(child)) continue;
            var own = child.Rect!;
            if (StretchChildren) own.Size = isAcross ? own.Size with { Y = room.Height } : own.Size with { X = room.Width };
            var size = own.Size;
            if (isAcross)
            {
                Put(child, new Vector2(x, room.Y + (room.Height - size.Y) * Alignment.Y));
                x += size.X + Gap.X;
            }
            else
            {
                top -= size.Y;
                Put(child, new Vector2(room.X + (room.Width - size.X) * Alignment.X, top));
                top -= Gap.Y;
            }
        }
    }

    void ArrangeGrid(UiRect rect, int count, Vector2 edges, Vector2 largest)
    {
        var cell = new Vector2(Cell.X > 0 ? Cell.X : largest.X, Cell.Y > 0 ? Cell.Y : largest.Y);
        var step = cell + Gap;
        // Adding one gap allows for n columns having n - 1 gaps: 320 wide without edges, cell 100
        // and gap 10 give 330 / 110 = 3. The 0.01 absorbs rounding errors.
        var columns = Columns > 0 ? Columns : Math.Max(1, (int)((rect.Size.X - edges.X + Gap.X + 0.01f) / MathF.Max(step.X, 1)));
        // Rounds up: 7 children in 3 columns give 9 / 3 = 3 rows.
        var rows = (count + columns - 1) / columns;
        // Drops the gap after the last cell; without children the height becomes -Gap.Y, hence the
        // Max below.
        var block = new Vector2(Math.Min(columns, count), rows) * step - Gap;
        if (FitOwnSize) rect.Size = rect.Size with { Y = MathF.Max(block.Y, 0) + edges.Y };
        var room = Room(rect);
        var left = room.X + (room.Width - block.X) * Alignment.X;
        var top = room.Top - (room.Height - block.Y) * (1 - Alignment.Y);
        var index = 0;
        foreach (var child in Owner.ChildList)
        {
            if (!Counts(child)) continue;
            var own = child.Rect!;
            if (Cell != Vector2.Zero) own.Size = cell;
            // With 3 columns, index 4 lands in column 1 of row 1, both counted from 0. Subtracting
            // cell.Y leads from the cell's top to its lower edge.
            var place = new Vector2(left + index % columns * step.X, top - index / columns * step.Y - cell.Y);
            Put(child, place + (cell - own.Size) / 2);
            index++;
        }
    }

    Box Room(UiRect rect)
    {
        var area = rect.Local;
        return new Box(area.X + Padding.Left, area.Y + Padding.Bottom, area.Width - Padding.Left - Padding.Right, area.Height - Padding.Bottom - Padding.Top);
    }

    static bool Counts(SceneObject child) => child is { ActiveSelf: true, Rect: not null, IsDestroyed: false };

    static void Put(SceneObject child, Vector2 lowerLeft)
    {
        var own = child.Rect!.Local;
        // Offsets by the rectangle's local corner, so that this corner and not the object's origin
        // lands on the point.
        child.LocalPosition = lowerLeft - new Vector2(own.X, own.Y);
    }

    /// <summary>Returns a hash of everything that the layout depends on.</summary>
    int State()
    {
        var state = new HashCode();
        state.Add(HashCode.Combine(Way, Gap, Padding, Alignment, Cell, Columns, StretchChildren, FitOwnSize));
        state.Add(Owner.Rect?.Size ?? Vector2.Zero);
        foreach (var child in Owner.ChildList)
        {
            if (!Counts(child)) continue;
            // Identity, added in child order, makes swapping two children of equal size count as a
            // change.
            state.Add(System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(child));
            state.Add(child.Rect!.Size);
        }
        return state.ToHashCode();
    }
}
