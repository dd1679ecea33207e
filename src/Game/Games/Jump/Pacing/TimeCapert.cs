namespace PimbrelJump;

/// <summary>One slice of a stealth run: seconds to the next, seconds of its slide, and how it hides.</summary>
public sealed class TimeCapert
{
    public float timeSpawn, timeMove;

    /// <summary>The fade of a slice that joins the tower.</summary>
    public FadeTime dispappear = new();

    /// <summary>The fade of a slice that crosses above the tower.</summary>
    public FadeTime dispappearUpper = new();
}
