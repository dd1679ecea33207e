namespace Engine;

/// <summary>What a routine waits for: yield one of these, null for the next frame, or another routine's steps.</summary>
public abstract class Wait
{
    /// <summary>Tolerance in seconds for the rounding errors of adding up frame lengths.</summary>
    const double Tolerance = 1e-6;

    /// <summary>The next fixed step.</summary>
    public static readonly Wait FixedStep = new FixedStepWait();

    internal abstract bool IsOver { get; }

    /// <summary>The next frame.</summary>
    public static Wait? Frame => null;

    public static Wait Seconds(float seconds) => new ScaledWait(Time.Now + seconds);
    public static Wait Realtime(float seconds) => new RealWait(Time.RealNow + seconds);
    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);
    public static Wait While(Func<bool> condition) => new ConditionWait(() => !condition());

    sealed class ScaledWait(double end) : Wait { internal override bool IsOver => Time.Now >= end - Tolerance; }

    sealed class RealWait(double end) : Wait { internal override bool IsOver => Time.RealNow >= end - Tolerance; }

    sealed class ConditionWait(Func<bool> condition) : Wait { internal override bool IsOver => condition(); }

    sealed class FixedStepWait : Wait { internal override bool IsOver => true; }
}
