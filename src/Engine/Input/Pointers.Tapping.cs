namespace Engine;

// Players who tap fast go on for a moment after a game has ended; such taps follow one another at one place.
public static partial class Pointers
{
    static Vector2 lastTap;
    static double lastTapTime, tappingSince;

    /// <summary>Returns whether the player is still tapping at one place without a pause, having started before the given time.</summary>
    public static bool IsTappingSince(double moment) => tappingSince < moment && Time.RealNow < lastTapTime + LongestGap;

    internal static void NoteTap(Vector2 screen)
    {
        var goesOn = Time.RealNow < lastTapTime + LongestGap && IsNear(lastTap, screen);
        if (!goesOn) tappingSince = Time.RealNow;
        (lastTap, lastTapTime) = (screen, Time.RealNow);
    }

    static bool IsNear(Vector2 screen, Vector2 other) => Vector2.Distance(Canvas.FromScreen(screen), Canvas.FromScreen(other)) < WidestGap;
}
