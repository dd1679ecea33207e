using System.Diagnostics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>Runs a game in a window, 60 frames a second, until it is closed.</summary>
public sealed unsafe partial class WindowHost : IDisposable
{
    const double FrameLength = 1 / 60.0;

    readonly WindowSurface surface;
    readonly CanvasPainter painter;
    Matrix3x2 toTarget;
    bool isClosing, isAway;

    /// <summary>Opens the window; the data folder must be set. A given size overrides the remembered one.</summary>
    public WindowHost(string title, (int Width, int Height)? size = null)
    {
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "0");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new PlatformNotSupportedException($"there is no screen: {SDL_GetError()}");
        var place = WindowPlace.Load();
        if (size is { } given) (place.Width, place.Height) = given;
        surface = WindowSurface.Open(title, place);
        painter = new CanvasPainter(surface.Context);
        SDL_StartTextInput(surface.Window);
        Fit(surface.Begin());
        MainThread.Take();
        Screen.Picture = Picture;
    }

    /// <summary>Called after each step of the game, before its picture is shown.</summary>
    public Action? Stepped { get; set; }

    /// <summary>The picture of this frame as PNG; for use in <see cref="Stepped"/>.</summary>
    public byte[] Picture()
    {
        Draw();
        return surface.Picture();
    }

    public void Close() => isClosing = true;

    /// <summary>Starts the game and runs it until the window is closed.</summary>
    public void Run(GameSetup game)
    {
        game.Register();
        Scenes.Load(game.FirstScene);
        Audio.Open();
        Log.Info($"{surface.Width} × {surface.Height} pixels drawn by {surface.Name}");

        var clock = Stopwatch.StartNew();
        double last = -FrameLength, owed = 0;
        while (!isClosing)
        {
            ReadEvents();
            if (isAway)
            {
                SDL_WaitEventTimeout(null, 200);
                last = clock.Elapsed.TotalSeconds;
                continue;
            }
            var now = clock.Elapsed.TotalSeconds;
            owed += now - last;
            last = now;
            // Small differences between frames are the screen's, not the game's: even steps look smoother.
            var step = Math.Abs(owed - FrameLength) < 0.3 * FrameLength ? FrameLength : owed;
            owed -= step;
            MainLoop.Step((float)step);
            Stepped?.Invoke();
            Draw();
            surface.Present();
            var left = last + FrameLength - clock.Elapsed.TotalSeconds;
            if (left > 0.001) SDL_DelayPrecise((ulong)((left - 0.0005) * 1e9));
        }
        MainLoop.Quit();
        WindowPlace.Save(surface.Window);
    }

    void Draw()
    {
        var canvas = surface.Begin();
        Fit(canvas);
        canvas.Clear(SKColors.Black);
        painter.Begin(canvas, Screen.Height / Canvas.Size.Y);
        RenderPass.Draw(painter, toTarget);
        painter.End();
    }

    void Fit(SKCanvas canvas)
    {
        canvas.ResetMatrix();
        toTarget = Screen.Fit(surface.Width, surface.Height);
        Screen.Dpi = 160 * SDL_GetWindowDisplayScale(surface.Window);
    }

    public void Dispose()
    {
        Audio.Close();
        painter.Dispose();
        surface.Dispose();
        SDL_Quit();
    }
}
