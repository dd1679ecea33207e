namespace PimbrelJump;

/// <summary>Script of a looping demonstration of how a challenge is played.</summary>
public sealed record DemoClip(string Slice, float SlideSeconds, float TapBeforeArrival, float JumpSpeed, float Gravity, DemoSlice[] Slices)
{
    /// <summary>Seconds from the tap until the hero lands on the new slice.</summary>
    public float AirSeconds { get; } =
        (JumpSpeed + MathF.Sqrt(JumpSpeed * JumpSpeed - 2 * Gravity * PimbrelCarpet.CarpetHeight)) / Gravity;
}

/// <summary>How a slice of the demonstration arrives.</summary>
public enum DemoSlice { Plain, Fading, Above }
