using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

sealed partial class CanvasPainter
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    static readonly ConditionalWeakTable<Sprite, SKImage> images = [];

    readonly SKPaint textured = new();

    public override void Sprite(Sprite sprite, Box area, Color tint, bool flipX = false, bool flipY = false) =>
        Draw(sprite, new SKRect(0, 0, 1, 1), area, tint, flipX, flipY);

    public override void Part(Sprite sprite, Box part, Box area, Color tint) =>
        Draw(sprite, new SKRect(part.X, 1 - part.Top, part.Right, 1 - part.Y), area, tint);

    public override void Stretched(Sprite sprite, Box area, Color tint, float borderScale = 1, bool withMiddle = true)
    {
        var border = sprite.Border;
        var shrink = MathF.Min(1, MathF.Min(area.Width / ((border.Left + border.Right) * borderScale), area.Height / ((border.Bottom + border.Top) * borderScale)));
        Span<float> x = [area.X, area.X + border.Left * borderScale * shrink, area.Right - border.Right * borderScale * shrink, area.Right];
        Span<float> y = [area.Y, area.Y + border.Bottom * borderScale * shrink, area.Top - border.Top * borderScale * shrink, area.Top];
        Span<float> u = [0, border.Left / sprite.Size.X, 1 - border.Right / sprite.Size.X, 1];
        Span<float> v = [0, border.Bottom / sprite.Size.Y, 1 - border.Top / sprite.Size.Y, 1];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                if (withMiddle || row != 1 || column != 1)
                    Part(sprite, new Box(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]), new Box(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]), tint);
    }

    public override void Triangles(Sprite? sprite, ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> shares, ReadOnlySpan<ushort> indices, Color tint)
    {
        Place();
        var places = new SKPoint[corners.Length];
        for (var i = 0; i < places.Length; i++) places[i] = new SKPoint(corners[i].X, corners[i].Y);
        if (sprite == null)
        {
            canvas.DrawVertices(SKVertexMode.Triangles, places, null, null, SKBlendMode.Modulate, indices.ToArray(), Coloured(tint));
            return;
        }
        var image = ImageOf(sprite);
        var textures = new SKPoint[corners.Length];
        for (var i = 0; i < places.Length; i++) textures[i] = new SKPoint(shares[i].X * image.Width, (1 - shares[i].Y) * image.Height);
        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, smooth);
        SetTint(tint);
        textured.Shader = shader;
        canvas.DrawVertices(SKVertexMode.Triangles, places, textures, null, SKBlendMode.Modulate, indices.ToArray(), textured);
        textured.Shader = null;
    }

    public override void Text(TextBlock text, Vector2 topLeft, Color tint)
    {
        Place(new Matrix3x2(1, 0, 0, -1, topLeft.X, topLeft.Y) * Matrix);
        text.Paint(canvas, tint with { A = tint.A * Alpha });
    }

    void Draw(Sprite sprite, SKRect part, Box area, Color tint, bool flipX = false, bool flipY = false)
    {
        var image = ImageOf(sprite);
        var middle = area.Centre;
        Place(new Matrix3x2(flipX ? -1 : 1, 0, 0, flipY ? 1 : -1, middle.X, middle.Y) * Matrix);
        SetTint(tint);
        var from = new SKRect(part.Left * image.Width, part.Top * image.Height, part.Right * image.Width, part.Bottom * image.Height);
        canvas.DrawImage(image, from, new SKRect(-area.Width / 2, -area.Height / 2, area.Width / 2, area.Height / 2), smooth, textured);
    }

    void SetTint(Color tint)
    {
        textured.ColorF = new SKColorF(1, 1, 1, tint.A * Alpha);
        textured.ColorFilter = tint is { R: 1, G: 1, B: 1 } ? null : SKColorFilter.CreateBlendMode(new SKColor((tint with { A = 1 }).Argb), SKBlendMode.Modulate);
    }

    static SKImage ImageOf(Sprite sprite) => images.GetValue(sprite, static s =>
    {
        var source = s.Source;
        using var surface = SKSurface.Create(new SKImageInfo(Math.Max(1, (int)MathF.Ceiling(source.Area.Width)), Math.Max(1, (int)MathF.Ceiling(source.Area.Height))));
        surface.Canvas.Translate(-source.Area.Left, -source.Area.Top);
        surface.Canvas.DrawPicture(source.Picture);
        return surface.Snapshot();
    });
}
