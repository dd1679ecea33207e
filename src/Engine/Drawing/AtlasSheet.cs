using SkiaSharp;

namespace Engine;

/// <summary>An image that holds many drawings, or one large one.</summary>
sealed class AtlasSheet : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    readonly SKSurface? surface;
    SKImage? image;
    SKShader? shader;
    SKPixmap? pixmap;
    readonly Packing? packing;

    /// <summary>An empty sheet for many drawings, on a new surface or one that another sheet left.</summary>
    public AtlasSheet(Atlas owner, SKSurface surface, int width, int height)
    {
        surface.Canvas.Clear();
        (this.surface, packing) = (surface, new Packing(width, height));
        (Owner, Width, Height) = (owner, width, height);
    }

    /// <summary>A sheet with one drawing alone.</summary>
    public AtlasSheet(Atlas owner, GRContext? gpu, SKImage picture)
    {
        image = picture;
        if (gpu != null && picture.ToTextureImage(gpu, mipmapped: false, budgeted: false) is { } texture)
        {
            image = texture;
            picture.Dispose();
        }
        (Owner, Width, Height) = (owner, image.Width, image.Height);
    }

    /// <summary>The atlas that keeps it; none when it was given up.</summary>
    public Atlas? Owner { get; private set; }
    public int Width { get; }
    public int Height { get; }
    public long Pixels => (long)Width * Height + (Below?.Pixels ?? 0);
    public bool IsShared => surface != null;

    /// <summary>A single line of pixels: they have no others to be mixed with.</summary>
    public bool IsThin => Width == 1 || Height == 1;

    /// <summary>Holds the rest of a tall drawing, and goes with this one.</summary>
    public AtlasSheet? Below { get; init; }

    /// <summary>When it was last drawn from, by the clock of the atlas.</summary>
    public long LastUse { get; set; }

    public SKImage Image => image ??= surface!.Context == null ? SKImage.FromPixels(Pixmap) : surface.Snapshot();

    /// <summary>The sheet's own pixels, where the processor draws; what is added is seen there, too.</summary>
    public SKPixmap Pixmap => pixmap ??= surface?.PeekPixels() ?? Image.PeekPixels();

    public SKShader Shader => shader ??= Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, smooth);

    /// <summary>What was put on a shared sheet, also when it has moved since.</summary>
    public List<AtlasGuest> Guests { get; } = [];

    /// <summary>Puts a part of an image on the sheet with a clear border around it; null when there is no room left.</summary>
    public SKPointI? Add(SKImage from, SKRectI part)
    {
        if (packing!.Add(part.Width + 2, part.Height + 2) is not { } corner) return null;
        var place = new SKPointI(corner.X + 1, corner.Y + 1);
        // While a snapshot lives, each change would copy the whole sheet.
        if (pixmap == null) Forget();
        surface!.Canvas.DrawImage(from, part, SKRect.Create(place, part.Size), new SKSamplingOptions(SKFilterMode.Nearest));
        return place;
    }

    void Forget()
    {
        shader?.Dispose();
        pixmap?.Dispose();
        image?.Dispose();
        (shader, pixmap, image) = (null, null, null);
    }

    /// <summary>Gives up its drawings, and leaves its surface to the next sheet.</summary>
    public SKSurface Leave()
    {
        Owner = null;
        Forget();
        return surface!;
    }

    public void Dispose()
    {
        Owner = null;
        Forget();
        surface?.Dispose();
        Below?.Dispose();
    }
}
