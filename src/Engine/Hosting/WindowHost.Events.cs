using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

public sealed unsafe partial class WindowHost
{
    const int MouseFinger = 0;

    /// <summary>The system's finger ids by the game's finger numbers; 0 means none.</summary>
    readonly ulong[] fingers = new ulong[10];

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
}
