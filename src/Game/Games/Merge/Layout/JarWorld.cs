using Games;

namespace MergeBoard;

/// <summary>Helpers for building the jar's world, where 200 pixels of an image make one unit.</summary>
static class JarWorld
{
    public const float PixelsPerUnit = 200;

    /// <summary>Physics layer of the objects onto which no fruit may be dragged: all except rocks.</summary>
    public const int ObjectLayer = 9;

    /// <summary>Physics layer of the water, which blocks nothing.</summary>
    public const int WaterLayer = 10;

    public const string FruitTag = "Fruit";

    static readonly WorldArt art = new("art/merge/", PixelsPerUnit);

    /// <summary>Converts a pixel position, measured from the upper left corner of the screen, to world coordinates.</summary>
    public static Vector2 AtPixel(float x, float y) => art.AtPixel(x, y);

    public static SpriteRenderer AddSprite(this SceneObject o, string sprite, int depth, int order = 0) =>
        art.AddSprite(o, sprite, depth, order);

    public static RigRenderer AddFigure(this SceneObject o, string figure, int depth, string animation) =>
        art.AddFigure(o, figure, depth, animation: animation);
}
