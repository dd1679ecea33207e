namespace Engine;

/// <summary>
/// Turns touches into pointer events for the topmost object under them: down, drags, up, click.
/// The nearest object at or above it that listens to an event gets it.
/// </summary>
public static partial class Pointers
{
    static Pointers() => Statics.OnReset(Clear);

    /// <summary>The topmost object that a pointer would hit at a place on the screen, or null.</summary>
    public static SceneObject? ObjectAt(Vector2 screen) => HitAt(screen).Object;

    /// <summary>Whether a pointer would hit the UI in front of the world there.</summary>
    public static bool IsOverUi(Vector2 screen) => HitAt(screen) is { Object: not null, Canvas.Order: >= 0 };

    /// <summary>Called as something covers the picture: whatever a finger is just pressing behind it isn't clicked any more.</summary>
    public static void ForgetPresses()
    {
        foreach (var press in presses) press.Click = null;
    }

    /// <summary>Whether a press there is heard by something that waits for the player's return.</summary>
    internal static bool AwaitsReturn(Vector2 screen) => Listener<IPointerDown>(ObjectAt(screen))?.Get<IAwaitsReturn>() != null;

    static void Clear()
    {
        presses.Clear();
        (clicked, clickedAt, awaitedUntil, lastTapTime) = (null, null, 0, double.MinValue);
        Input.Release();
    }
}
