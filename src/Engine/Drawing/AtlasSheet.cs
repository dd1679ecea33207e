using SkiaSharp;

namespace Engine;

/// <summary>An image that holds many drawings, or one large one.</summary>
sealed class AtlasSheet : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    readonly SKSurface? surface;
    readonly Packing? packing;
    SKImage? image;
    SKShader? shader;
    SKPixmap? pixmap;

    /// <summary>Creates an empty sheet for many drawings, on a new surface or one left by another sheet.</summary>
    public AtlasSheet(Atlas owner, SKSurface surface, int width, int height)
    {
        surface.Canvas.Clear();
        this.surface = surface;
        packing = new Packing(width, height);
        Owner = owner;
        Width = width;
        Height = height;
    }

    /// <summary>Creates a sheet for a single drawing.</summary>
    public AtlasSheet(Atlas owner, GRContext? gpu, SKImage image)
    {
        this.image = image;
        if (gpu != null && image.ToTextureImage(gpu, mipmapped: false, budgeted: false) is { } texture)
        {
            this.image = texture;
            image.Dispose();
        }
        Owner = owner;
        Width = this.image.Width;
        Height = this.image.Height;
    }

    /// <summary>The atlas that it belongs to; null once it has been discarded.</summary>
    public Atlas? Owner { get; private set; }
    public int Width { get; }
    public int Height { get; }
    public long Pixels => (long)Width * Height + (Below?.Pixels ?? 0);
    public bool IsShared => surface != null;

    /// <summary>Whether it is a single line of pixels, which have no neighbours to interpolate with.</summary>
    public bool IsThin => Width == 1 || Height == 1;

    /// <summary>The rest of a tall drawing; it is disposed with this sheet.</summary>
    public AtlasSheet? Below { get; init; }

    /// <summary>When the sheet was last used for drawing, by the atlas's clock.</summary>
    public long LastUse { get; set; }

    public SKImage Image => image ??= surface!.Context == null ? SKImage.FromPixels(Pixmap) : surface.Snapshot();

    /// <summary>The sheet's own pixels, for drawing without a graphics card; later additions show up in them, too.</summary>
    public SKPixmap Pixmap => pixmap ??= surface?.PeekPixels() ?? Image.PeekPixels();

    public SKShader Shader => shader ??= Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, smooth);

    /// <summary>Everything that was put on a shared sheet, even if it has moved since.</summary>
    public List<AtlasEntry> Entries { get; } = [];

    /// <summary>Copies a part of an image to the sheet, with a clear border around it; returns null if there is no room left.</summary>
    public SKPointI? Add(SKImage source, SKRectI part)
    {
        if (packing!.Add(part.Width + 2, part.Height + 2) is not { } corner) return null;
        var position = new SKPointI(corner.X + 1, corner.Y + 1);
        // While a snapshot exists, each change would copy the whole sheet.
        if (pixmap == null) DisposeImage();
        surface!.Canvas.DrawImage(source, part, SKRect.Create(position, part.Size), new SKSamplingOptions(SKFilterMode.Nearest));
        return position;
    }

    void DisposeImage()
    {
        shader?.Dispose();
        pixmap?.Dispose();
        image?.Dispose();
        shader = null;
        pixmap = null;
        image = null;
    }

    /// <summary>Discards its drawings, and returns its surface for the next sheet.</summary>
    public SKSurface ReleaseSurface()
    {
        Owner = null;
        DisposeImage();
        return surface!;
    }

    public void Dispose()
    {
        Owner = null;
        DisposeImage();
        surface?.Dispose();
        Below?.Dispose();
    }
}
