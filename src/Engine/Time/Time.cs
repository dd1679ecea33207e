namespace Engine;

/// <summary>The game's clock. All times are in seconds.</summary>
public static class Time
{
    /// <summary>Length of a fixed step.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>Upper limit of a frame's length, so that the game doesn't jump ahead after a stall.</summary>
    public const float MaxFrameLength = 0.1f;

    static readonly Func<DateTimeOffset> systemClock = () => DateTimeOffset.UtcNow;

    static Time() => Statics.OnReset(Reset);

    /// <summary>1 is normal speed, 0 stops scaled time.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Scaled length of this frame.</summary>
    public static float Delta { get; internal set; }

    /// <summary>Length of this frame, whatever the scale.</summary>
    public static float UnscaledDelta { get; internal set; }

    /// <summary>Scaled time since the start.</summary>
    public static double Now { get; internal set; }

    /// <summary>Unscaled time since the start.</summary>
    public static double RealNow { get; internal set; }

    /// <summary>Fraction of the next fixed step that has already elapsed, from 0 to 1; drawing interpolates by it.</summary>
    public static float StepFraction { get; internal set; }

    public static long Frame { get; internal set; }

    /// <summary>Source of <see cref="UtcNow"/>; tests substitute their own clock.</summary>
    public static Func<DateTimeOffset> WallClock { get; set; } = systemClock;

    public static DateTimeOffset UtcNow => WallClock();

    /// <summary>The wall clock in the system's time zone.</summary>
    public static DateTimeOffset LocalNow => UtcNow.ToLocalTime();

    static void Reset()
    {
        Scale = 1;
        StepFraction = 0;
        UnscaledDelta = 0;
        Delta = 0;
        Now = 0;
        RealNow = 0;
        Frame = 0;
        WallClock = systemClock;
    }
}
