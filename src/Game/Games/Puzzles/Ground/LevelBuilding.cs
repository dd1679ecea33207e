using Games;

namespace Fazzle;

/// <summary>Helpers for building level layouts. Positions are in pixels of the 1080 × 1920 layout, from its top left corner.</summary>
static class LevelBuilding
{
    public const float PixelsPerUnit = 192;
    const int BackgroundOrder = -100;

    static readonly WorldArt art = new("art/puzzles/", PixelsPerUnit);

    public static Vector2 AtPixel(float x, float y) => art.AtPixel(x, y);
    public static Vector2 AtPixel(Vector2 position) => AtPixel(position.X, position.Y);

    public static SceneObject Place(this SceneObject parent, string name, float x, float y) =>
        new(name, parent) { Position = AtPixel(x, y) };
    public static SceneObject Place(this SceneObject parent, string name, Vector2 position) => parent.Place(name, position.X, position.Y);

    /// <summary>Adds a child at its parent's position, or offset from it by pixels to the right and up.</summary>
    public static SceneObject Part(this SceneObject parent, string name, float right = 0, float up = 0) =>
        new(name, parent) { LocalPosition = new Vector2(right, up) / PixelsPerUnit };

    /// <summary>Adds a sprite from the puzzles' art, such as "matching-game/lift"; a higher order is drawn on top.</summary>
    public static SceneObject AddSprite(this SceneObject o, string sprite, int order = 0, float scale = 1) =>
        art.AddSprite(o, sprite, order: order, scale: scale).Owner;

    /// <summary>Adds an animated figure from the puzzles' art, centred on the object.</summary>
    public static RigRenderer AddFigure(this SceneObject o, string figure, int order = 0, string animation = "", float scale = 1) =>
        art.AddFigure(o, figure, order: order, animation: animation, scale: scale);

    /// <summary>Adds a text centred on the object.</summary>
    public static Label AddText(this SceneObject o, float size, int order, string text = "") =>
        o.Add(new Label
        {
            Text = text,
            Style = new TextStyle { Size = size },
            Tint = Palette.Plum,
            SortingOrder = order,
            PixelsPerUnit = PixelsPerUnit,
        });

    public static void Background(this SceneObject level, string sprite) =>
        level.Place("Background", 540, 960).AddSprite(sprite, BackgroundOrder);
}
