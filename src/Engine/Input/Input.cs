namespace Engine;

public enum Key { Space, Escape, Enter, Backspace, Left, Right, Up, Down, F3 }

/// <summary>Touches and keys of this frame.</summary>
public static partial class Input
{
    public static IReadOnlyList<Touch> Touches => TouchList;

    /// <summary>Whether any finger or the mouse button is down.</summary>
    public static bool IsHeld => TouchList.Exists(static t => t.Phase != TouchPhase.Ended);

    /// <summary>Whether a finger came down in this frame.</summary>
    internal static bool HasNewTouch => TouchList.Exists(static t => t.Phase == TouchPhase.Began);

    /// <summary>Whether a key went down in this frame.</summary>
    public static bool WasPressed(Key key) => PressedKeys.Contains(key);

    /// <summary>Text typed in this frame; '\b' deletes a letter.</summary>
    public static string Typed { get; private set; } = "";

    internal static readonly List<Touch> TouchList = [];
    internal static readonly HashSet<Key> PressedKeys = [];
    internal static readonly HashSet<Key> HeldKeys = [];
}
