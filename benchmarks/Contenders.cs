using SDL;
using SkiaSharp;
using static SDL.SDL3;

/// <summary>The renderers under test. They draw the same scene, and all include the same game step.</summary>
static unsafe class Contenders
{
    public const int Width = 720, Height = 1280;

    const float FrameLength = 1 / 60f;

    public static readonly Dictionary<string, Func<List<SceneItem>, Measurement>> All = new()
    {
        ["engine"] = Engine,
        ["plain SkiaSharp"] = Skia,
        ["MonoGame"] = items => new MonoGameLoop(items).Measure(),
    };

    static Measurement Engine(List<SceneItem> items)
    {
        using var surface = OpenWindow();
        using var painter = new CanvasPainter(surface.Context);
        return Loop(surface, canvas =>
        {
            painter.Begin(canvas, Screen.Height / Canvas.Size.Y);
            RenderPass.Draw(painter, Screen.Fit(Width, Height), new System.Numerics.Vector2(Width, Height));
            painter.End();
        });
    }

    /// <summary>Draws each item with its own DrawImage call, from its own image.</summary>
    static Measurement Skia(List<SceneItem> items)
    {
        using var surface = OpenWindow();
        using var paint = new SKPaint { IsAntialias = true };
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        var images = items.Select(s => s.Art).Distinct().ToDictionary(a => a, a =>
        {
            var pixels = a.ToPixels(1);
            return surface.Context == null ? pixels : pixels.ToTextureImage(surface.Context);
        });

        return Loop(surface, canvas =>
        {
            foreach (var item in items)
            {
                var m = item.ToWindow();
                var part = item.Art.PartFor(1);
                canvas.SetMatrix(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
                canvas.DrawImage(images[item.Art], part.Left, part.Top, smooth, paint);
            }
        });
    }

    static Measurement Loop(WindowSurface surface, Action<SKCanvas> draw)
    {
        var measurement = new Measurement();
        while (!measurement.IsDone)
        {
            SDL_Event e;
            while (SDL_PollEvent(&e)) { }
            MainLoop.Step(FrameLength);
            var canvas = surface.Begin();
            draw(canvas);
            surface.Present();
            measurement.EndFrame();
        }
        return measurement;
    }

    static WindowSurface OpenWindow()
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new PlatformNotSupportedException($"no display: {SDL_GetError()}");
        var surface = WindowSurface.Open("benchmark", new WindowBounds { Width = Width, Height = Height }, alwaysOpenGl: true);
        SDL_GL_SetSwapInterval(0);
        return surface;
    }
}
