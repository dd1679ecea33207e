namespace Engine;

/// <summary>Each drop adds density around it on a coarse grid; wherever the density is high enough, there is water.</summary>
public sealed partial class Droplets
{
    /// <summary>Grid cells per drop radius, and how many radii a drop's density reaches.</summary>
    const float CellsInRadius = 4.5f;
    const float Reach = 2.2f;

    byte[] thickness = [];
    int columns, rows;
    Box covered;

    public override Box LocalBounds
    {
        get
        {
            Cover();
            return Matrix3x2.Invert(Owner.SeenMatrix, out var back) ? covered.Transform(back) : default;
        }
    }

    public override void Draw(Painter painter)
    {
        if (drops.Count == 0 || !Matrix3x2.Invert(Owner.SeenMatrix, out var back)) return;
        Array.Clear(thickness, 0, columns * rows);
        for (var i = 0; i < drops.Count; i++) Thicken(Seen(i));
        var space = painter.Matrix;
        painter.Matrix = back * space;
        painter.Surface(thickness.AsSpan(0, columns * rows), columns, covered, RimColor, Tint);
        painter.Matrix = space;
    }

    Vector2 Seen(int drop) => Vector2.Lerp(before[drop], drops[drop].Position.ToEngine(), Time.StepShare);

    float Cell => Radius / CellsInRadius;

    /// <summary>Fits the grid around all visible drops.</summary>
    void Cover()
    {
        var view = Camera.Main is { } camera ? Box.Around(camera.Owner.SeenPosition, new Vector2(camera.ViewSize.Length() + 4 * Radius)) : Box.Around(Owner.Position, new Vector2(100));
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var i = 0; i < drops.Count; i++)
        {
            var place = Seen(i);
            if (!view.Contains(place)) continue;
            (low, high) = (Vector2.Min(low, place), Vector2.Max(high, place));
        }
        covered = default;
        if (low.X > high.X) return;
        var margin = Reach * Radius + Cell;
        // Aligned to whole cells in the world, or the edge would jitter when the outermost drop moves.
        var (left, bottom) = (MathF.Floor((low.X - margin) / Cell), MathF.Floor((low.Y - margin) / Cell));
        columns = (int)(MathF.Ceiling((high.X + margin) / Cell) - left);
        rows = (int)(MathF.Ceiling((high.Y + margin) / Cell) - bottom);
        covered = new Box(left * Cell, bottom * Cell, columns * Cell, rows * Cell);
        if (thickness.Length < columns * rows) thickness = new byte[columns * rows];
    }

    void Thicken(Vector2 place)
    {
        const float reach = Reach * CellsInRadius;
        var (x, y) = ((place.X - covered.X) / Cell - 0.5f, (place.Y - covered.Y) / Cell - 0.5f);
        for (var row = Math.Max(0, (int)MathF.Ceiling(y - reach)); row < rows && row <= y + reach; row++)
            for (var column = Math.Max(0, (int)MathF.Ceiling(x - reach)); column < columns && column <= x + reach; column++)
            {
                var near = 1 - ((column - x) * (column - x) + (row - y) * (row - y)) / (reach * reach);
                if (near <= 0) continue;
                ref var cell = ref thickness[row * columns + column];
                cell = (byte)Math.Min(255, cell + (int)(110 * near * near));
            }
    }
}
