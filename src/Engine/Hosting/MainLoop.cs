namespace Engine;

/// <summary>Runs the frames of the game, in the same order in every host.</summary>
public static class MainLoop
{
    internal static readonly List<SceneLoad> Loads = [];

    static float accumulator;
    static Exception? failure;
    static SceneObject? pausedWorld;

    static MainLoop() => Statics.OnReset(Clear);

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
    internal static bool HasFailed => failure != null;

    /// <summary>Advances the game by some real seconds.</summary>
    public static void Step(float seconds)
    {
        Time.Frame++;
        Time.UnscaledDelta = Math.Min(seconds, Time.MaxFrameLength);
        Time.Delta = IsTimeStopped ? 0 : Time.UnscaledDelta * Time.Scale;
        Time.RealNow += seconds;
        Time.Now += Time.Delta;

        // Components start first, so that actions posted by other threads never use any that haven't started.
        Lifecycle.StartNewComponents();
        MainThread.RunPending();
        Lifecycle.StartNewComponents();
        Microphone.Advance(seconds);
        Input.NextFrame();
        IsPlayerAway &= !Input.HasNewTouch;
        Pointers.Deliver();
        Lifecycle.StartNewComponents();

        accumulator += Time.Delta;
        while (accumulator >= Time.FixedStep - 1e-5f)
        {
            FixedStep();
            accumulator -= Time.FixedStep;
        }
        Time.StepFraction = Math.Clamp(accumulator / Time.FixedStep, 0, 1);

        Lifecycle.Frame();
        Routines.Advance(fixedStep: false);
        Tweens.Advance();
        // Components created in this frame are started before they are drawn.
        Lifecycle.StartNewComponents();
        Lifecycle.LateFrame();
        Lifecycle.DestroyPending();

        // A scene opened now is started in the next frame, so that no frame does all the work.
        for (var i = Loads.Count - 1; i >= 0; i--)
        {
            if (Loads[i].TryOpen())
                Loads.RemoveAt(i);
        }
        Stack.ArrangeChanged();
        Audio.Advance(seconds);
        if (failure != null) throw failure;
    }

    /// <summary>
    /// Ends the game after a fatal failure on any thread: <see cref="Step"/> throws the exception at the end of the frame.
    /// Returns the exception, so that the caller can throw it, too.
    /// </summary>
    public static Exception Fail(Exception exception)
    {
        failure ??= exception;
        return exception;
    }

    /// <summary>Notifies all components that the game left the screen or returned; leaving also saves.</summary>
    public static void SetPaused(bool paused)
    {
        Lifecycle.Broadcast(paused ? Callback.Paused : Callback.Resumed);
        if (paused) Prefs.Save();
    }

    /// <summary>Notifies all components that the game lost the focus to another window or a system sheet, or regained it.</summary>
    public static void SetFocused(bool focused)
    {
        IsPlayerAway |= !focused;
        Lifecycle.Broadcast(focused ? Callback.FocusGained : Callback.FocusLost);
    }

    /// <summary>Notifies all components that the game is closing, and saves.</summary>
    public static void Quit()
    {
        Lifecycle.Broadcast(Callback.Quit);
        Prefs.Save();
    }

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

    static void FixedStep()
    {
        Lifecycle.FixedStep();
        Routines.Advance(fixedStep: true);
        Physics.Step();
    }

    static void Clear()
    {
        IsSuspended = false;
        IsPlayerAway = false;
        pausedWorld = null;
        accumulator = 0;
        failure = null;
        Loads.Clear();
    }
}
