using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>Runs a game in a window, 60 frames a second, until it is closed.</summary>
public sealed unsafe class WindowHost : IDisposable
{
    const double FrameLength = 1 / 60.0;
    const int MouseFinger = 0;
    const float IconSize = 128;

    /// <summary>Frames between checks whether the graphics card has lost all textures.</summary>
    const int FramesBetweenChecks = 60;

    static readonly PosixSignal[] closingSignals = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP];
    static WindowHost? current;

    readonly string title;
    readonly float room;
    readonly Func<bool> needsRoom;
    readonly bool alwaysOpenGl;
    readonly FrameStats stats = new();
    readonly List<PosixSignalRegistration> signals = [];

    /// <summary>The system's finger ids by the game's finger numbers; 0 means none.</summary>
    readonly ulong[] fingers = new ulong[10];

    WindowBounds bounds;
    WindowSurface surface;
    CanvasPainter painter;
    Matrix3x2 toTarget;
    Sprite? icon;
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
        foreach (var signal in closingSignals) signals.Add(PosixSignalRegistration.Create(signal, CloseOnSignal));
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

    /// <summary>Closes the game properly, where the system would end it at once.</summary>
    void CloseOnSignal(PosixSignalContext context)
    {
        context.Cancel = true;
        Close();
    }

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

    /// <summary>
    /// Redraws while the player moves or resizes the window: Windows then blocks the event loop, but still reports when to redraw.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool RedrawWhenExposed(nint _, SDL_Event* e)
    {
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 != 0) current?.Show();
        return true;
    }

    void ReadEvents()
    {
        if ((SDL_GetWindowFlags(surface.Window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) == 0) UpdateClickThrough();
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT: isClosing = true; break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: SetMinimized(true); break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: SetMinimized(false); break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    Input.Release();
                    MainLoop.SetFocused(false);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: MainLoop.SetFocused(true); break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                    Input.FingerDown(MouseFinger, ToScreen(e.button.x, e.button.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                    Input.FingerUp(MouseFinger, ToScreen(e.button.x, e.button.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION: Input.FingerMove(MouseFinger, ToScreen(e.motion.x, e.motion.y)); break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    Input.WheelTurn(ToScreen(e.wheel.mouse_x, e.wheel.mouse_y), new Vector2(e.wheel.x, e.wheel.y));
                    break;
                case SDL_EventType.SDL_EVENT_FINGER_DOWN: Input.FingerDown(NumberOf(e.tfinger), ToScreen(e.tfinger)); break;
                case SDL_EventType.SDL_EVENT_FINGER_MOTION: Input.FingerMove(NumberOf(e.tfinger), ToScreen(e.tfinger)); break;
                case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                    var finger = NumberOf(e.tfinger);
                    Input.FingerUp(finger, ToScreen(e.tfinger));
                    fingers[finger] = 0;
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyOf(e.key.key) is { } key: Input.KeyDown(key); break;
                case SDL_EventType.SDL_EVENT_KEY_UP when KeyOf(e.key.key) is { } key: Input.KeyUp(key); break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT: Input.Type(Marshal.PtrToStringUTF8((nint)e.text.text) ?? ""); break;
            }
        }
    }

    /// <summary>Ignores the click that reactivates the window, unless it hits something that accepts it.</summary>
    void UpdateClickThrough()
    {
        float x, y;
        SDL_GetMouseState(&x, &y);
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, Pointers.AcceptsFirstClick(ToScreen(x, y)) ? "1"u8 : "0"u8);
    }

    /// <summary>
    /// Pauses everything while the window is minimised. Behind another window, only a running round waits for the player.
    /// </summary>
    void SetMinimized(bool minimized)
    {
        if (isMinimized == minimized) return;
        isMinimized = minimized;
        Input.Release();
        MainLoop.SetPaused(minimized);
        Audio.SetPaused(minimized || MainLoop.IsSuspended);
        Microphone.SetPaused(minimized);
    }

    /// <summary>Converts window coordinates to the picture's pixels.</summary>
    Vector2 ToScreen(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(surface.Window);
        return Matrix3x2.Invert(toTarget, out var inverse) ? Vector2.Transform(new Vector2(x, y) * density, inverse) : default;
    }

    Vector2 ToScreen(in SDL_TouchFingerEvent finger)
    {
        int width, height;
        SDL_GetWindowSize(surface.Window, &width, &height);
        return ToScreen(finger.x * width, finger.y * height);
    }

    int NumberOf(in SDL_TouchFingerEvent finger)
    {
        var id = (ulong)finger.fingerID;
        var index = Array.IndexOf(fingers, id);
        if (index < 0) index = Math.Max(0, Array.IndexOf(fingers, 0ul));
        fingers[index] = id;
        return index;
    }

    static Key? KeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_RETURN => Key.Enter,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_F3 => Key.F3,
        _ => null,
    };

    public void SetIcon(Sprite sprite)
    {
        icon = sprite;
        using var image = sprite.Source.ToPixels(IconSize / MathF.Max(sprite.Size.X, sprite.Size.Y));
        var info = new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var pixels = new SKBitmap(info);
        image.ReadPixels(info, pixels.GetPixels());
        var iconSurface = SDL_CreateSurfaceFrom(info.Width, info.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888,
            pixels.GetPixels(), info.RowBytes);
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
