namespace Engine;

// Players who tap fast keep tapping for a moment after a game has ended. Such taps are close together in time and position.
public static partial class Pointers
{
    static Vector2 lastTap;
    static double lastTapTime, tappingSince;

    /// <summary>
    /// Returns whether the player is still tapping at one position without a pause, having started before the given time.
    /// </summary>
    public static bool IsTappingSince(double time) => tappingSince < time && Time.RealNow < lastTapTime + MaxGapSeconds;

    internal static void RecordTap(Vector2 screen)
    {
        var isContinued = Time.RealNow < lastTapTime + MaxGapSeconds && IsNear(lastTap, screen);
        if (!isContinued) tappingSince = Time.RealNow;
        lastTap = screen;
        lastTapTime = Time.RealNow;
    }

    static bool IsNear(Vector2 screen, Vector2 other) =>
        Vector2.Distance(Canvas.FromScreen(screen), Canvas.FromScreen(other)) < MaxGapDistance;
}
