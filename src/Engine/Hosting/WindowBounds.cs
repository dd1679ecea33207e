using System.Text.Json;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Size and position of the window, remembered between starts.</summary>
sealed unsafe class WindowBounds
{
    const string FileName = "window.json";
    const int TitleBarHeight = 40, MinVisibleSize = 80;

    public int Width { get; set; } = 540;
    public int Height { get; set; } = 960;
    public int? X { get; set; }
    public int? Y { get; set; }

    /// <summary>Whether the height includes free room above or below the picture.</summary>
    public bool HasRoom { get; set; } = true;

    public static WindowBounds Load(float room, bool needsRoom)
    {
        try
        {
            var bounds = DataFolder.ReadText(FileName) is { } text ? JsonSerializer.Deserialize<WindowBounds>(text) : null;
            if (bounds is not { Width: >= 90, Height: >= 160 }) return CreateDefault(room, needsRoom);
            if (bounds.HasRoom != needsRoom) bounds.ToggleRoom(room);
            return bounds;
        }
        catch (Exception e) when (e is JsonException || DataFolder.IsDiskError(e))
        {
            return CreateDefault(room, needsRoom);
        }
    }

    /// <summary>Returns the initial size, which looks equally large on every display.</summary>
    static WindowBounds CreateDefault(float room, bool needsRoom)
    {
        var bounds = new WindowBounds { HasRoom = needsRoom };
        bounds.Height = bounds.HeightFor(room);
        var scale = MathF.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        bounds.Width = (int)(bounds.Width * scale);
        bounds.Height = (int)(bounds.Height * scale);
        return bounds;
    }

    /// <summary>Removes or adds the room above or below the picture; a window whose shape the player has changed keeps its size.</summary>
    internal void ToggleRoom(float room)
    {
        // Width and height were each rounded.
        const int rounding = 2;
        var isUntouched = Math.Abs(Height - HeightFor(room)) <= rounding;
        HasRoom = !HasRoom;
        if (isUntouched) Height = HeightFor(room);
    }

    int HeightFor(float room) => (int)(Width * (Canvas.Size.Y + (HasRoom ? room : 0)) / Canvas.Size.X);

    /// <summary>Removes or adds the room of an open window; a maximised window is only changed once it is restored.</summary>
    public void ToggleRoom(SDL_Window* window, float room)
    {
        if (!Read(window)) return;
        var previousHeight = Height;
        ToggleRoom(room);
        if (Height == previousHeight) return;
        SDL_Rect display;
        if (SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &display))
        {
            Shrink(display);
            // The window grows downwards, and may already be at the display's lower edge.
            var overflow = Math.Min(Height - previousHeight, Y!.Value + Height - display.y - display.h);
            if (overflow > 0) SDL_SetWindowPosition(window, X!.Value, Y.Value - overflow);
        }
        SDL_SetWindowSize(window, Width, Height);
    }

    public SDL_Window* Open(string title, SDL_WindowFlags flags)
    {
        var display = new SDL_Rect { w = Width, h = Height };
        var isOnScreen = IsOnScreen(&display);
        if (!isOnScreen) SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &display);
        Shrink(display);
        var window = SDL_CreateWindow(title, Width, Height,
            flags | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null) return null;
        SDL_SetWindowMinimumSize(window, 180, 320);
        if (isOnScreen) SDL_SetWindowPosition(window, X!.Value, Y!.Value);
        ShowTitle(window, display.y);
        return window;
    }

    /// <summary>Returns whether the remembered position is usable, and reads the bounds of the display that it is on.</summary>
    bool IsOnScreen(SDL_Rect* display)
    {
        if (X is not { } x || Y is not { } y || !SDL_GetDisplayUsableBounds(DisplayAt(x, y), display)) return false;
        return CanBeGrabbed(display->x, display->y, display->w, display->h);
    }

    /// <summary>Moves the window down if its title bar is off the screen: Windows ignores the title bar when it centres a window.</summary>
    static void ShowTitle(SDL_Window* window, int top)
    {
        int x, y, title;
        if (!SDL_GetWindowBordersSize(window, &title, null, null, null) || !SDL_GetWindowPosition(window, &x, &y)) return;
        if (y < top + title) SDL_SetWindowPosition(window, x, top + title);
    }

    void Shrink(SDL_Rect display)
    {
        var titleBar = TitleBarHeight * MathF.Max(1, SDL_GetDisplayContentScale(SDL_GetDisplayForRect(&display)));
        var scale = MathF.Min(1, MathF.Min(display.w / (float)Width, (display.h - titleBar) / (float)Height));
        Width = (int)(Width * scale);
        Height = (int)(Height * scale);
    }

    /// <summary>
    /// Returns whether enough of the title bar, which is above the position, is on a display to drag the window by it.
    /// Wayland reports 0, 0 for every window; that position counts as off the display.
    /// </summary>
    internal bool CanBeGrabbed(int left, int top, int width, int height) =>
        (long)X! + Width >= left + MinVisibleSize && X <= left + width - MinVisibleSize
        && Y > top && Y <= top + height - MinVisibleSize;

    public void Save(SDL_Window* window)
    {
        if (Read(window)) DataFolder.WriteText(FileName, JsonSerializer.Serialize(this));
    }

    /// <summary>Reads size and position from the window; returns false if it is maximised or full-screen.</summary>
    bool Read(SDL_Window* window)
    {
        if ((SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN)) != 0)
            return false;
        int x, y, width, height;
        if (!SDL_GetWindowPosition(window, &x, &y) || !SDL_GetWindowSize(window, &width, &height)) return false;
        X = x;
        Y = y;
        Width = width;
        Height = height;
        return true;
    }

    static SDL_DisplayID DisplayAt(int x, int y)
    {
        var point = new SDL_Point { x = x, y = y };
        return SDL_GetDisplayForPoint(&point);
    }
}
