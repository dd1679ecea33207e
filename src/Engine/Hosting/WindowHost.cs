using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>Runs a game in a window, 60 frames a second, until it is closed.</summary>
public sealed unsafe partial class WindowHost : IDisposable
{
    const double FrameLength = 1 / 60.0;

    static WindowHost? current;

    readonly float room;
    readonly Func<bool> needsRoom;
    WindowBounds bounds;
    WindowSurface surface;
    CanvasPainter painter;
    readonly FrameStats stats = new();
    Matrix3x2 toTarget;
    readonly List<PosixSignalRegistration> signals = [];
    volatile bool isClosing;
    bool isMinimized;

    /// <summary>
    /// Opens the window; the data folder must be set. A given size overrides the remembered size and position.
    /// While <paramref name="needsRoom"/> returns true, <paramref name="room"/> reference pixels above or below the picture stay free,
    /// unless the player has changed the window's shape.
    /// </summary>
    public WindowHost(string title, (int Width, int Height)? size, float room, Func<bool> needsRoom, bool alwaysOpenGl)
    {
        NativeMemory.ReduceCaching();
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "0");
        // With XInput2, each click counts twice under some window managers; without it, touches arrive as mouse events there.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new PlatformNotSupportedException($"no display: {SDL_GetError()}");
        XErrors.Suppress();
        this.title = title;
        this.room = room;
        this.needsRoom = needsRoom;
        this.alwaysOpenGl = alwaysOpenGl;
        Open(size is { } requested
            ? new() { Width = requested.Width, Height = requested.Height, HasRoom = needsRoom() }
            : WindowBounds.Load(room, needsRoom()));
        Locale.Read();
        MainThread.UseCurrentThread();
        foreach (var signal in (PosixSignal[])[PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP])
            signals.Add(PosixSignalRegistration.Create(signal, c => { c.Cancel = true; Close(); }));
        Screen.TakeScreenshot = TakeScreenshot;
        current = this;
        SDL_AddEventWatch(&RedrawWhenExposed, 0);
    }

    /// <summary>Called after each step of the game, before its picture is shown.</summary>
    public Action? Stepped { get; set; }

    /// <summary>Returns a screenshot of this frame as PNG; for use in <see cref="Stepped"/>.</summary>
    public byte[] TakeScreenshot()
    {
        Draw();
        return surface.TakeScreenshot();
    }

    public void Close() => isClosing = true;

    /// <summary>Shows a text in a system message box, and waits until it is closed.</summary>
    public static void ShowMessage(string title, string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, text, null);

    /// <summary>Starts the game and runs it until the window is closed.</summary>
    public void Run(GameSetup game)
    {
        game.Register();
        Scenes.Load(game.FirstScene);
        Audio.Open();

        var clock = Stopwatch.StartNew();
        double last = -FrameLength, accumulated = 0, nextFrame = 0;
        while (!isClosing)
        {
            ReadEvents();
            var now = clock.Elapsed.TotalSeconds;
            if (isMinimized)
            {
                SDL_WaitEventTimeout(null, 200);
                Audio.Advance(0);
                last = now;
                continue;
            }
            accumulated += now - last;
            last = now;
            // Small differences in frame time come from the display, not the game; equal steps look smoother.
            var step = Math.Abs(accumulated - FrameLength) < 0.3 * FrameLength ? FrameLength : Math.Max(0, accumulated);
            accumulated -= step;
            Frame((float)step);
            nextFrame = Math.Max(nextFrame + FrameLength, clock.Elapsed.TotalSeconds - FrameLength);
            var remaining = nextFrame - clock.Elapsed.TotalSeconds;
            if (remaining > 0) SDL_DelayPrecise((ulong)(remaining * 1e9));
        }
        MainLoop.Quit();
        bounds.Save(surface.Window);
    }

    void Frame(float seconds)
    {
        stats.BeginFrame();
        MainLoop.Step(seconds);
        if (Input.WasPressed(Key.F3)) stats.IsShown = !stats.IsShown;
        HiddenTexts.Advance();
        Stepped?.Invoke();
        // Free room above or below the picture is removed at once, but only added when something uses it.
        if (bounds.HasRoom != needsRoom() && (bounds.HasRoom || Screen.RoomAbove + Screen.RoomBelow > 0))
            bounds.ToggleRoom(surface.Window, room);
        stats.EndStep();
        Draw();
        stats.EndDraw();
        surface.Present();
        stats.EndFrame(painter.DrawCalls);
        if (Time.Frame == 1) LogStart();
        if (Time.Frame % FramesBetweenChecks == 0 && surface.IsLost) Reopen();
    }

    void Show()
    {
        Draw();
        surface.Present();
    }

    void LogStart()
    {
        var elapsed = DateTime.Now - Process.GetCurrentProcess().StartTime;
        Log.Notice(string.Create(CultureInfo.InvariantCulture,
            $"{surface.Width} × {surface.Height} pixels drawn by {surface.Name}, first frame after {elapsed.TotalSeconds:0.0} s"));
    }

    void Draw()
    {
        var canvas = surface.Begin();
        Fit(canvas);
        canvas.Clear(new SKColor(Screen.BarColor.Argb));
        painter.Begin(canvas, Screen.Height / Canvas.Size.Y);
        DrawingAhead.Scale = painter.PlainScale;
        RenderPass.Draw(painter, toTarget, new Vector2(surface.Width, surface.Height));
        stats.Draw(painter, toTarget);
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
        current = null;
        foreach (var signal in signals) signal.Dispose();
        Audio.Close();
        painter.Dispose();
        surface.Dispose();
        SDL_Quit();
    }
}
