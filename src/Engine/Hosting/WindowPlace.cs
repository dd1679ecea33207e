using System.Text.Json;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Size and place of the window, kept from one start to the next.</summary>
sealed unsafe class WindowPlace
{
    const string File = "window.json";
    const int TitleBar = 40, Grip = 80;

    public int Width { get; set; } = 540;
    public int Height { get; set; } = 960;
    public int? X { get; set; }
    public int? Y { get; set; }

    public static WindowPlace Load(float firstRoom = 0)
    {
        try
        {
            var place = DataFolder.ReadText(File) is { } text ? JsonSerializer.Deserialize<WindowPlace>(text) : null;
            return place is { Width: >= 90, Height: >= 160 } ? place : First(firstRoom);
        }
        catch (Exception e) when (e is JsonException || DataFolder.IsRefusal(e))
        {
            return First(firstRoom);
        }
    }

    /// <summary>As large to the eye on every display.</summary>
    static WindowPlace First(float room)
    {
        var place = new WindowPlace();
        place.Height = (int)(place.Width * (Canvas.Size.Y + room) / Canvas.Size.X);
        var scale = MathF.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        (place.Width, place.Height) = ((int)(place.Width * scale), (int)(place.Height * scale));
        return place;
    }

    public SDL_Window* Open(string title, SDL_WindowFlags flags)
    {
        var room = new SDL_Rect { w = Width, h = Height };
        var isOnScreen = X is { } x && Y is { } y && SDL_GetDisplayUsableBounds(DisplayAt(x, y), &room) && CanBeGrabbed(room.x, room.y, room.w, room.h);
        if (!isOnScreen) SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room);
        var shrink = MathF.Min(1, MathF.Min(room.w / (float)Width, (room.h - TitleBar) / (float)Height));
        var window = SDL_CreateWindow(title, (int)(Width * shrink), (int)(Height * shrink), flags | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null) return null;
        SDL_SetWindowMinimumSize(window, 180, 320);
        if (isOnScreen) SDL_SetWindowPosition(window, X!.Value, Y!.Value);
        return window;
    }

    /// <summary>Whether enough of the title bar lies on a display to pull the window back.</summary>
    internal bool CanBeGrabbed(int left, int top, int width, int height) =>
        (long)X! + Width >= left + Grip && X <= left + width - Grip && Y >= top && Y <= top + height - Grip;

    public static void Save(SDL_Window* window)
    {
        if (SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED)) return;
        int x, y, width, height;
        if (!SDL_GetWindowPosition(window, &x, &y) || !SDL_GetWindowSize(window, &width, &height)) return;
        DataFolder.WriteText(File, JsonSerializer.Serialize(new WindowPlace { X = x, Y = y, Width = width, Height = height }));
    }

    static SDL_DisplayID DisplayAt(int x, int y)
    {
        var point = new SDL_Point { x = x, y = y };
        return SDL_GetDisplayForPoint(&point);
    }
}
