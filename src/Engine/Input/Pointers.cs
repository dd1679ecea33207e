namespace Engine;

/// <summary>Turns touches into pointer events for the topmost object under them.</summary>
public static partial class Pointers
{
    /// <summary>The topmost object that a pointer would hit at a place on the screen, or null.</summary>
    public static SceneObject? ObjectAt(Vector2 screen) => null;

    /// <summary>Whether a pointer would hit the UI there.</summary>
    public static bool IsOverUi(Vector2 screen) => false;

    internal static void Deliver() { }

    internal static void Clear() { }
}
