namespace Engine;

// Pauses the game, or a part of it.
public static partial class MainLoop
{
    static SceneObject? pausedWorld;

    /// <summary>Whether a full-screen advertisement suspends the game.</summary>
    public static bool IsSuspended { get; private set; }

    /// <summary>Whether the player turned to something else and hasn't touched the picture since.</summary>
    public static bool IsPlayerAway { get; private set; }

    /// <summary>
    /// The world of a game that is paused, with all its descendants, until the player returns. Physics and the scaled clock
    /// stop as well; menus, services and sound continue. The pause ends when the world is destroyed or this is set to null.
    /// </summary>
    public static SceneObject? PausedWorld { get => pausedWorld.Exists() ? pausedWorld : null; set => pausedWorld = value; }

    static bool IsTimeStopped => IsSuspended || PausedWorld != null;

    /// <summary>Releases all input and treats the player as away, so that games pause; called when something interrupts them.</summary>
    public static void Interrupt()
    {
        Input.Release();
        IsPlayerAway = true;
    }

    /// <summary>
    /// Suspends time, physics, tweens, routines, input and sound, except for roots with <see cref="SceneObject.RunsWhileSuspended"/>.
    /// </summary>
    public static void Suspend()
    {
        if (IsSuspended) return;
        IsSuspended = true;
        Audio.SetPaused(true);
        Lifecycle.Broadcast(Callback.Paused);
    }

    public static void Resume()
    {
        if (!IsSuspended) return;
        IsSuspended = false;
        Input.Release();
        Audio.SetPaused(false);
        Lifecycle.Broadcast(Callback.Resumed);
    }

    /// <summary>Returns whether an object is paused, with its world or with the whole game.</summary>
    internal static bool IsPaused(SceneObject? item)
    {
        if (IsSuspended && item is not { RunsWhileSuspended: true }) return true;
        return pausedWorld != null && item != null && item.IsWithin(pausedWorld);
    }
}
