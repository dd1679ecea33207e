namespace Engine;

/// <summary>One step of the game, in the same order in every host.</summary>
public static partial class MainLoop
{
    static float fixedDebt;
    static Exception? failure;

    static MainLoop() => Statics.OnReset(Clear);

    internal static readonly List<SceneLoad> Loads = [];

    /// <summary>Advances the game by some real seconds.</summary>
    public static void Step(float seconds)
    {
        Time.Frame++;
        Time.UnscaledDelta = Math.Min(seconds, Time.LongestFrame);
        Time.Delta = IsStill ? 0 : Time.UnscaledDelta * Time.Scale;
        Time.RealNow += seconds;
        Time.Now += Time.Delta;

        // First, so that answers from other threads never meet a scene that is only half there.
        Lifecycle.StartNewOnes();
        MainThread.RunWaiting();
        Lifecycle.StartNewOnes();
        Microphone.Advance(seconds);
        Input.NextFrame();
        IsLeftAlone &= !Input.HasNewTouch;
        Pointers.Deliver();
        Lifecycle.StartNewOnes();
        for (fixedDebt += Time.Delta; fixedDebt >= Time.FixedStep - 1e-5f; fixedDebt -= Time.FixedStep) FixedStep();
        Time.StepShare = Math.Clamp(fixedDebt / Time.FixedStep, 0, 1);
        Lifecycle.Frame();
        Routines.Advance(fixedStep: false);
        Tweens.Advance();
        // What was made in this frame is ready before it is seen.
        Lifecycle.StartNewOnes();
        Lifecycle.LateFrame();
        Lifecycle.DestroyWaiting();
        // What opens now is started in the next frame: so no frame has all the work.
        for (var i = Loads.Count - 1; i >= 0; i--)
            if (Loads[i].TryOpen())
                Loads.RemoveAt(i);
        Stack.ArrangeChanged();
        Audio.Advance(seconds);
        if (failure != null) throw failure;
    }

    internal static bool HasGivenUp => failure != null;

    /// <summary>Ends the game with this step, from any thread, where it lacks what it can't go on without: whoever runs it hears why, and the caller can throw it.</summary>
    public static Exception GiveUp(Exception why)
    {
        failure ??= why;
        return why;
    }

    static void FixedStep()
    {
        Lifecycle.FixedStep();
        Routines.Advance(fixedStep: true);
        Physics.Step();
    }

    /// <summary>Tells every component that the application left or regained the screen; leaving also saves.</summary>
    public static void SetPaused(bool paused)
    {
        Lifecycle.Broadcast(paused ? Callback.Paused : Callback.Resumed);
        if (paused) Prefs.Save();
    }

    /// <summary>Tells every component that the player turned to another window or a sheet, or back.</summary>
    public static void SetFocused(bool focused)
    {
        IsLeftAlone |= !focused;
        Lifecycle.Broadcast(focused ? Callback.FocusGained : Callback.FocusLost);
    }

    /// <summary>Tells every component that the application ends, and saves.</summary>
    public static void Quit()
    {
        Lifecycle.Broadcast(Callback.Quit);
        Prefs.Save();
    }

    static void Clear()
    {
        IsSuspended = IsLeftAlone = false;
        held = null;
        fixedDebt = 0;
        failure = null;
        Loads.Clear();
    }
}
