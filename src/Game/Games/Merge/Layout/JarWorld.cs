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

    /// <summary>Converts a pixel position, measured from the upper left corner of the screen, to world coordinates.</summary>
    public static Vector2 AtPixel(float x, float y) => new((x - 540) / PixelsPerUnit, (960 - y) / PixelsPerUnit);

    public static SpriteRenderer AddSprite(this SceneObject o, string sprite, int depth, int order = 0) => o.Add(new SpriteRenderer
    {
        Sprite = Assets.Sprite("art/merge/" + sprite),
        SortingLayer = depth,
        SortingOrder = order,
        PixelsPerUnit = PixelsPerUnit,
    });

    public static RigRenderer AddFigure(this SceneObject o, string figure, int depth, string animation) => o.Add<RigRenderer>(r =>
    {
        r.Figure = "art/merge/" + figure;
        r.SortingLayer = depth;
        r.PixelsPerUnit = PixelsPerUnit;
        r.Pivot = new Vector2(0.5f);
        r.Play(animation, loop: true);
    });
}
