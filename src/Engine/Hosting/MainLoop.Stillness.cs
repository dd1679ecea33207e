namespace Engine;

// Pauses the game, or a part of it.
public static partial class MainLoop
{
    static SceneObject? held;

    /// <summary>True while a full-screen advertisement suspends the game.</summary>
    public static bool IsSuspended { get; private set; }

    /// <summary>Whether the player turned to something else and hasn't touched the picture since.</summary>
    public static bool IsLeftAlone { get; private set; }

    /// <summary>
    /// A game's world that is paused, with everything below it, while its player is busy elsewhere. Physics and the scaled clock
    /// stop as well; menus, services and sound go on. The pause ends when the world is destroyed or this is set to null.
    /// </summary>
    public static SceneObject? Held { get => held.Exists() ? held : null; set => held = value; }

    static bool IsStill => IsSuspended || Held != null;

    /// <summary>Releases whatever the player is pressing and lets a round wait, as if they had turned away; called when something interrupts them.</summary>
    public static void Interrupt()
    {
        Input.Release();
        IsLeftAlone = true;
    }

    /// <summary>Suspends the game: time, physics, tweens, routines, input and sound. Only roots marked for it keep running.</summary>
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

    /// <summary>Returns whether an object is currently paused.</summary>
    internal static bool Holds(SceneObject? item)
    {
        if (IsSuspended && item is not { RunsWhileSuspended: true }) return true;
        return held != null && item != null && item.IsWithin(held);
    }
}
