using System.Diagnostics.CodeAnalysis;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

public sealed unsafe partial class WindowHost
{
    const float IconSize = 128;
    const int FramesBetweenChecks = 60;

    readonly string title;
    readonly bool alwaysOpenGl;
    Sprite? icon;

    public void SetIcon(Sprite sprite)
    {
        icon = sprite;
        using var image = sprite.Source.ToPixels(IconSize / MathF.Max(sprite.Size.X, sprite.Size.Y));
        var info = new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var pixels = new SKBitmap(info);
        image.ReadPixels(info, pixels.GetPixels());
        var iconSurface = SDL_CreateSurfaceFrom(info.Width, info.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(),
            info.RowBytes);
        SDL_SetWindowIcon(surface.Window, iconSurface);
        SDL_DestroySurface(iconSurface);
    }

    [MemberNotNull(nameof(bounds), nameof(surface), nameof(painter))]
    void Open(WindowBounds bounds)
    {
        this.bounds = bounds;
        surface = WindowSurface.Open(title, bounds, alwaysOpenGl);
        painter = new CanvasPainter(surface.Context);
        SDL_StartTextInput(surface.Window);
        Fit(surface.Begin());
        DrawingAhead.Scale = Screen.Height / Canvas.Size.Y;
    }

    /// <summary>Continues in a new window after the graphics card has lost all textures.</summary>
    internal void Reopen()
    {
        Log.Warn("graphics card reset; reopening the window");
        bounds.Save(surface.Window);
        surface.Context?.AbandonContext();
        painter.Dispose();
        surface.Dispose();
        Open(WindowBounds.Load(room, needsRoom()));
        if (icon != null) SetIcon(icon);
    }
}
