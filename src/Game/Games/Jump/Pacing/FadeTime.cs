namespace PimbrelJump;

/// <summary>How a slice fades while it slides.</summary>
public sealed class FadeTime
{
    /// <summary>Whether this fade applies, and whether it fades the slice in rather than out.</summary>
    public bool choose, chooseFadeOut;

    /// <summary>Seconds into the slide when the fade begins, and its length.</summary>
    public float fadeTime, fadeDuration;
}
