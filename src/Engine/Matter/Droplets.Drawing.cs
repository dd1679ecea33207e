namespace Engine;

/// <summary>Each drop adds density around it on a coarse grid; wherever the density is high enough, there is water.</summary>
public sealed partial class Droplets
{
    /// <summary>Grid cells per drop radius, and how many radii a drop's density reaches.</summary>
    const float CellsInRadius = 4.5f;
    const float Reach = 2.2f;

    byte[] density = [];
    int columns, rows;
    Box gridArea;

    public override Box LocalBounds
    {
        get
        {
            FitGrid();
            return Matrix3x2.Invert(Owner.RenderMatrix, out var inverse) ? gridArea.Transform(inverse) : default;
        }
    }

    public override void Draw(Painter painter)
    {
        if (drops.Count == 0 || !Matrix3x2.Invert(Owner.RenderMatrix, out var inverse)) return;
        Array.Clear(density, 0, columns * rows);
        for (var i = 0; i < drops.Count; i++) AddDensity(RenderPositionOf(i));
        var matrix = painter.Matrix;
        painter.Matrix = inverse * matrix;
        painter.Surface(density.AsSpan(0, columns * rows), columns, gridArea, RimColor, Tint);
        painter.Matrix = matrix;
    }

    Vector2 RenderPositionOf(int drop) => Vector2.Lerp(previousPositions[drop], drops[drop].Position.ToEngine(), Time.StepFraction);

    float Cell => Radius / CellsInRadius;

    /// <summary>Fits the grid around all visible drops.</summary>
    void FitGrid()
    {
        var view = Camera.Main is { } camera
            ? Box.Around(camera.Owner.RenderPosition, new Vector2(camera.ViewSize.Length() + 4 * Radius))
            : Box.Around(Owner.Position, new Vector2(100));
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        for (var i = 0; i < drops.Count; i++)
        {
            var position = RenderPositionOf(i);
            if (!view.Contains(position)) continue;
            min = Vector2.Min(min, position);
            max = Vector2.Max(max, position);
        }
        gridArea = default;
        if (min.X > max.X) return;
        var margin = Reach * Radius + Cell;
        // Aligned to whole cells in the world, or the edge would jitter when the outermost drop moves.
        var left = MathF.Floor((min.X - margin) / Cell);
        var bottom = MathF.Floor((min.Y - margin) / Cell);
        columns = (int)(MathF.Ceiling((max.X + margin) / Cell) - left);
        rows = (int)(MathF.Ceiling((max.Y + margin) / Cell) - bottom);
        gridArea = new Box(left * Cell, bottom * Cell, columns * Cell, rows * Cell);
        if (density.Length < columns * rows) density = new byte[columns * rows];
    }

    void AddDensity(Vector2 position)
    {
        const float reach = Reach * CellsInRadius;
        var x = (position.X - gridArea.X) / Cell - 0.5f;
        var y = (position.Y - gridArea.Y) / Cell - 0.5f;
        for (var row = Math.Max(0, (int)MathF.Ceiling(y - reach)); row < rows && row <= y + reach; row++)
            for (var column = Math.Max(0, (int)MathF.Ceiling(x - reach)); column < columns && column <= x + reach; column++)
            {
                var falloff = 1 - ((column - x) * (column - x) + (row - y) * (row - y)) / (reach * reach);
                if (falloff <= 0) continue;
                ref var cell = ref density[row * columns + column];
                cell = (byte)Math.Min(255, cell + (int)(110 * falloff * falloff));
            }
    }
}
