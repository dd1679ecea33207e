using Games;

namespace PimbrelJump;

/// <summary>
/// Helpers for building the game's world, where 192 pixels of a sprite make one unit.
/// The integer constants are sorting layers, from back to front.
/// </summary>
static class World
{
    public const float PixelsPerUnit = 192;

    public const int Ground = -2, Glow = -1, Slices = 0, SliceOverlays = 1, Puffs = 2, Prizes = 3, BehindHero = 4, Hero = 5, Front = 6;

    /// <summary>Upper left corner of the view at the start, in units.</summary>
    static readonly Vector2 corner = new(-540 / PixelsPerUnit, 4);

    static readonly WorldArt art = new("art/jump/", PixelsPerUnit);

    /// <summary>Returns the world position of a pixel of the view at the start, counted from its upper left corner.</summary>
    public static Vector2 AtPixel(float x, float y) => corner + new Vector2(x, -y) / PixelsPerUnit;

    public static SceneObject AddSprite(this SceneObject o, string sprite, int layer, int order = 0, float scale = 1) =>
        art.AddSprite(o, sprite, layer, order, scale).Owner;

    public static RigRenderer AddFigure(this SceneObject o, string figure, int layer, string animation = "", float scale = 1) =>
        art.AddFigure(o, figure, layer, animation: animation, scale: scale);

    /// <summary>Adds a single burst of particles, at the first sprite's own size times <paramref name="scale"/>.</summary>
    public static Particles Burst(this SceneObject o, int layer, int count, float scale, params string[] sprites) =>
        art.AddBurst(o, layer, count, scale, scale, [.. sprites.Select(Assets.Sprite)]);
}
