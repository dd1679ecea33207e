using Games;

namespace Fishing;

/// <summary>
/// Helpers for building the game's world, where 192 pixels of a sprite make one unit.
/// The integer constants are sorting layers, from back to front.
/// </summary>
static class Sea
{
    public const float PixelsPerUnit = 192;

    public const int Sky = -6, Clouds = -5, Deep = -4, Plants = -3, BehindBoat = -2, Boat = 0, Surface = 1, Mines = 2, Items = 3, Hook = 4,
        Splash = 5, Thrown = 6, Pieces = 7, Blade = 8;

    static readonly WorldArt art = new("art/fishing/", PixelsPerUnit);

    /// <summary>Returns the world position of a pixel of the view while the camera is over the sea.</summary>
    public static Vector2 AtPixel(float x, float y) => art.AtPixel(x, y);

    public static SceneObject AtPixel(this SceneObject parent, string name, float x, float y)
    {
        var position = AtPixel(x, y);
        return parent.At(name, position.X, position.Y);
    }

    public static SpriteRenderer AddSprite(this SceneObject o, string sprite, int layer, int order = 0, float scale = 1) =>
        art.AddSprite(o, sprite, layer, order, scale);

    public static RigRenderer AddFigure(this SceneObject o, string figure, int layer, string animation, Vector2? pivot = null) =>
        art.AddFigure(o, figure, layer, animation: animation, pivot: pivot);

    public static Sprite Sprite(string name) => art.Sprite(name);

    /// <summary>Adds a single burst of particles, at most as large as the first sprite times <paramref name="scale"/>.</summary>
    public static Particles Burst(this SceneObject o, int layer, int count, float scale, params string[] sprites) =>
        art.AddBurst(o, layer, count, scale * 0.6f, scale, [.. sprites.Select(Sprite)], staysBehind: true);
}
