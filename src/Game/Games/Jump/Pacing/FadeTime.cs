namespace PimbrelJump;

/// <summary>How a slice fades while it slides.</summary>
public sealed class FadeTime
{
    /// <summary>This fade applies; it begins hidden and comes into view.</summary>
    public bool choose, chooseFadeOut;

    /// <summary>Seconds into the slide, and length.</summary>
    public float fadeTime, fadeDuration;
}
