namespace Games;

/// <summary>A game's sprites and figures: their folder, and how many of their pixels make one unit of its world.</summary>
public sealed record WorldArt(string Folder, float PixelsPerUnit)
{
    /// <summary>Returns the world position of a pixel of the 1080 × 1920 layout, counted from its upper left corner.</summary>
    public Vector2 AtPixel(float x, float y) => new((x - 540) / PixelsPerUnit, (960 - y) / PixelsPerUnit);

    public Sprite Sprite(string name) => Assets.Sprite(Folder + name);

    /// <summary>Adds a sprite, centred on the object.</summary>
    public SpriteRenderer AddSprite(SceneObject o, string name, int layer = 0, int order = 0, float scale = 1) => o.Add(new SpriteRenderer
    {
        Sprite = Sprite(name),
        SortingLayer = layer,
        SortingOrder = order,
        PixelsPerUnit = PixelsPerUnit / scale,
    });

    /// <summary>Adds an animated figure. The pivot is a fraction of its size, from the lower left; by default its centre.</summary>
    public RigRenderer AddFigure(SceneObject o, string name, int layer = 0, int order = 0, string animation = "", float scale = 1,
        Vector2? pivot = null)
    {
        var figure = o.Add(new RigRenderer
        {
            Figure = Folder + name,
            SortingLayer = layer,
            SortingOrder = order,
            PixelsPerUnit = PixelsPerUnit / scale,
            Pivot = pivot ?? new Vector2(0.5f),
        });
        if (animation != "") figure.Play(animation, loop: true);
        return figure;
    }

    /// <summary>Adds a single burst of particles, whose sizes are fractions of the first sprite's height.</summary>
    public Particles AddBurst(SceneObject o, int layer, int count, float smallest, float largest, Sprite[] sprites,
        bool staysBehind = false)
    {
        var height = sprites[0].Size.Y / PixelsPerUnit;
        return o.Add(new Particles
        {
            Sprites = sprites,
            SortingLayer = layer,
            Burst = count,
            Duration = 0,
            StartSize = (height * smallest, height * largest),
            StayBehind = staysBehind,
        });
    }
}
