namespace Engine;

/// <summary>
/// Turns touches into pointer events for the topmost object under them: down, drags, up, click.
/// Each event goes to its nearest listener, on the object or an ancestor.
/// </summary>
public static partial class Pointers
{
    static Pointers() => Statics.OnReset(Clear);

    /// <summary>Returns the topmost object that a pointer would hit at a screen position, or null.</summary>
    public static SceneObject? ObjectAt(Vector2 screen) => HitAt(screen).Object;

    /// <summary>Returns whether a pointer at a screen position would hit UI in front of the world.</summary>
    public static bool IsOverUi(Vector2 screen) => HitAt(screen) is { Object: not null, Canvas.Order: >= 0 };

    /// <summary>Cancels the clicks of all current presses; called when something covers the picture.</summary>
    public static void CancelClicks()
    {
        foreach (var press in presses) press.Click = null;
    }

    /// <summary>Returns whether a press at a screen position would reach an <see cref="IAcceptsFirstClick"/>.</summary>
    internal static bool AcceptsFirstClick(Vector2 screen) =>
        Listener<IPointerDown>(ObjectAt(screen))?.GetOrNull<IAcceptsFirstClick>() != null;

    static void Clear()
    {
        presses.Clear();
        clicked = null;
        clickedAt = null;
        awaitedUntil = 0;
        lastTapTime = double.MinValue;
        Input.Release();
    }
}
