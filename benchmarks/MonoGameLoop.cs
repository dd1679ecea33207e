using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Color = Microsoft.Xna.Framework.Color;
using Matrix3x2 = System.Numerics.Matrix3x2;

/// <summary>Draws a scene with MonoGame's SpriteBatch from one texture, except for backgrounds, which have their own.</summary>
sealed class MonoGameLoop : Game
{
    const int AtlasSize = 2048;

    /// <summary>Pixels between the pictures in the atlas, so that they don't blend into each other.</summary>
    const int Gap = 2;

    /// <summary>Largest width and height of a picture in the atlas; larger ones get a texture of their own.</summary>
    const int MaxSizeInAtlas = 700;

    readonly List<SceneItem> items;
    readonly Measurement measurement = new();
    readonly Dictionary<Artwork, Cell> cells = [];
    SpriteBatch batch = null!;

    public MonoGameLoop(List<SceneItem> items)
    {
        this.items = items;
        IsFixedTimeStep = false;
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = Contenders.Width,
            PreferredBackBufferHeight = Contenders.Height,
            SynchronizeWithVerticalRetrace = false,
        };
    }

    public Measurement Measure()
    {
        Run();
        return measurement;
    }

    protected override void LoadContent()
    {
        batch = new SpriteBatch(GraphicsDevice);
        var atlas = new Texture2D(GraphicsDevice, AtlasSize, AtlasSize);
        var x = 0;
        var y = 0;
        var rowHeight = 0;
        foreach (var art in items.Select(s => s.Art).Distinct())
        {
            using var image = art.ToPixels(1);
            using var rgba = new SKBitmap(new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888));
            image.ReadPixels(rgba.Info, rgba.GetPixels());

            var isLarge = image.Width > MaxSizeInAtlas || image.Height > MaxSizeInAtlas;
            var texture = isLarge ? new Texture2D(GraphicsDevice, image.Width, image.Height) : atlas;
            if (!isLarge && x + image.Width + Gap > AtlasSize)
            {
                x = 0;
                y += rowHeight;
                rowHeight = 0;
            }

            var pixels = new Rectangle(isLarge ? 0 : x, isLarge ? 0 : y, image.Width, image.Height);
            texture.SetData(0, pixels, rgba.Bytes, 0, rgba.ByteCount);
            cells[art] = new Cell(texture, pixels, art.PartFor(1));
            if (!isLarge)
            {
                x += image.Width + Gap;
                rowHeight = Math.Max(rowHeight, image.Height + Gap);
            }
        }
    }

    protected override void Draw(GameTime time)
    {
        MainLoop.Step(1 / 60f);
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        foreach (var item in items)
        {
            var cell = cells[item.Art];
            var m = Matrix3x2.CreateTranslation(cell.Part.Left, cell.Part.Top) * item.ToWindow();
            batch.Draw(cell.Texture, new Vector2(m.M31, m.M32), cell.Pixels, Color.White, MathF.Atan2(m.M12, m.M11), Vector2.Zero,
                MathF.Sqrt(m.M11 * m.M11 + m.M12 * m.M12), SpriteEffects.None, 0);
        }
        batch.End();
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        measurement.EndFrame();
        if (measurement.IsDone) Exit();
    }

    readonly record struct Cell(Texture2D Texture, Rectangle Pixels, SKRect Part);
}
