namespace Pomzig;

/// <summary>The grid on which the level editor lays things out.</summary>
public class GridDraw : Component
{
    /// <summary>A tenth of each cell stays free.</summary>
    const float Filled = 0.9f;

    public int columns = 6, rows = 7;
    public float tileSize = 0.9f;

    readonly List<Tile> tiles = [];

    /// <summary>Creates the tiles row by row, from the lower left.</summary>
    public void DrawGrid()
    {
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                tiles.Add(NewTile(row * columns + column, new Vector2(Middle(column, columns), Middle(row, rows)) * tileSize));
    }

    public Tile? TileAt(Vector2 place) =>
        tiles.Find(tile => Box.Around(tile.Owner.Position, new Vector2(tileSize)).Contains(place));

    static float Middle(int index, int count) => index - (count - 1) / 2f;

    Tile NewTile(int index, Vector2 place)
    {
        var o = new SceneObject("Tile", Owner) { LocalPosition = place, LocalScale = new Vector2(Filled * tileSize) };
        var picture = o.Add<SpriteRenderer>(static r => (r.Sprite, r.PixelsPerUnit) = (Assets.Sprite("art/merge/tile"), 180));
        var tile = o.Add<Tile>(t => t.spriteRenderer = picture);
        tile.Initialize(index);
        return tile;
    }
}
