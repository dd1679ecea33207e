namespace Fishing;

/// <summary>Helpers for building the game's world, where 192 pixels of a sprite make one unit.</summary>
static class Sea
{
    public const float PixelsPerUnit = 192;

    /// <summary>Sorting layers of the world, from back to front.</summary>
    public const int Sky = -6, Clouds = -5, Deep = -4, Plants = -3, BehindBoat = -2, Boat = 0, Surface = 1, Mines = 2, Items = 3, Hook = 4,
        Splash = 5, Thrown = 6, Pieces = 7, Blade = 8;

    /// <summary>Returns the world position of a pixel of the view while the camera is over the sea.</summary>
    public static Vector2 AtPixel(float x, float y) => new((x - 540) / PixelsPerUnit, (960 - y) / PixelsPerUnit);

    public static SceneObject AtPixel(this SceneObject parent, string name, float x, float y) =>
        parent.At(name, AtPixel(x, y).X, AtPixel(x, y).Y);

    /// <summary>Adds one of this game's sprites, centred on the object.</summary>
    public static SpriteRenderer AddSprite(this SceneObject o, string sprite, int layer, int order = 0, float scale = 1) =>
        o.Add(new SpriteRenderer
        {
            Sprite = Sprite(sprite),
            SortingLayer = layer,
            SortingOrder = order,
            PixelsPerUnit = PixelsPerUnit / scale,
        });

    /// <summary>
    /// Adds one of this game's animated figures. The pivot is a fraction of its size, from the lower left; by default its centre.
    /// </summary>
    public static RigRenderer AddFigure(this SceneObject o, string figure, int layer, string animation, Vector2? pivot = null)
    {
        var rig = o.Add(new RigRenderer
        {
            Figure = "art/fishing/" + figure,
            SortingLayer = layer,
            PixelsPerUnit = PixelsPerUnit,
            Pivot = pivot ?? new Vector2(0.5f),
        });
        rig.Play(animation, loop: true);
        return rig;
    }

    public static Sprite Sprite(string name) => Assets.Sprite("art/fishing/" + name);

    /// <summary>Adds a single burst of particles, at most as large as the first sprite times <paramref name="scale"/>.</summary>
    public static Particles Burst(this SceneObject o, int layer, int count, float scale, params string[] sprites) => o.Add<Particles>(p =>
    {
        p.Sprites = [.. sprites.Select(Sprite)];
        p.SortingLayer = layer;
        p.Burst = count;
        p.Duration = 0;
        p.StayBehind = true;
        var size = p.Sprites[0].Size.Y / PixelsPerUnit * scale;
        p.StartSize = (size * 0.6f, size);
    });
}
