namespace Engine;

// What makes the game, or a part of it, stand still.
public static partial class MainLoop
{
    static SceneObject? held;

    /// <summary>True while a full-screen advertisement holds the game still.</summary>
    public static bool IsSuspended { get; private set; }

    /// <summary>The player turned to something else, and hasn't touched the picture since.</summary>
    public static bool IsLeftAlone { get; private set; }

    /// <summary>
    /// A game's world that stands still with all below it while its player is busy elsewhere, and with it the physics and
    /// the scaled clock; menus, services and sound go on. It ends with the world, or with null.
    /// </summary>
    public static SceneObject? Held { get => held.Exists() ? held : null; set => held = value; }

    static bool IsStill => IsSuspended || Held != null;

    /// <summary>Something comes between the player and his game: what he is just pressing is forgotten, and a round waits as if he had turned away.</summary>
    public static void Interrupt()
    {
        Input.Release();
        IsLeftAlone = true;
    }

    /// <summary>Stands the game still: time, physics, tweens, routines, input and sound; only marked roots go on.</summary>
    public static void Suspend()
    {
        if (IsSuspended) return;
        IsSuspended = true;
        Audio.Hold(true);
        Lifecycle.Broadcast(Callback.Paused);
    }

    public static void Resume()
    {
        if (!IsSuspended) return;
        IsSuspended = false;
        Input.Release();
        Audio.Hold(false);
        Lifecycle.Broadcast(Callback.Resumed);
    }

    /// <summary>Whether an object stands still now.</summary>
    internal static bool Holds(SceneObject? item)
    {
        if (IsSuspended && item is not { RunsWhileSuspended: true }) return true;
        return held != null && item != null && item.IsWithin(held);
    }
}
