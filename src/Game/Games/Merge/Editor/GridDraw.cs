namespace Pomzig;

/// <summary>The level editor's grid, to which objects snap.</summary>
public sealed class GridDraw : Component
{
    /// <summary>Size of a tile's sprite, as a fraction of its cell.</summary>
    const float TileFill = 0.9f;

    public int columns = 6, rows = 7;
    public float tileSize = 0.9f;

    readonly List<Tile> tiles = [];

    /// <summary>Creates the tiles row by row, from the lower left.</summary>
    public void DrawGrid()
    {
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var position = new Vector2(CenterOffset(column, columns), CenterOffset(row, rows)) * tileSize;
                tiles.Add(NewTile(row * columns + column, position));
            }
        }
    }

    public Tile? TileAt(Vector2 position) =>
        tiles.Find(tile => Box.Around(tile.Owner.Position, new Vector2(tileSize)).Contains(position));

    static float CenterOffset(int index, int count) => index - (count - 1) / 2f;

    Tile NewTile(int index, Vector2 position)
    {
        var o = new SceneObject("Tile", Owner) { LocalPosition = position, LocalScale = new Vector2(TileFill * tileSize) };
        var renderer = o.Add(new SpriteRenderer { Sprite = Assets.Sprite("art/merge/tile"), PixelsPerUnit = 180 });
        var tile = o.Add(new Tile { spriteRenderer = renderer });
        tile.Initialize(index);
        return tile;
    }
}
