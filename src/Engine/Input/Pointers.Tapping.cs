namespace Engine;

// Who taps in the heat of a game goes on for a moment after it has ended: those taps follow one another at one place.
public static partial class Pointers
{
    static Vector2 lastTap;
    static double lastTapTime, tappingSince;

    /// <summary>Whether taps at one place, which began before a moment, still go on without a rest.</summary>
    public static bool IsTappingSince(double moment) => tappingSince < moment && Time.RealNow < lastTapTime + LongestGap;

    internal static void NoteTap(Vector2 screen)
    {
        var goesOn = Time.RealNow < lastTapTime + LongestGap && IsNear(lastTap, screen);
        if (!goesOn) tappingSince = Time.RealNow;
        (lastTap, lastTapTime) = (screen, Time.RealNow);
    }

    static bool IsNear(Vector2 screen, Vector2 other) => Vector2.Distance(Canvas.FromScreen(screen), Canvas.FromScreen(other)) < WidestGap;
}
