namespace PimbrelJump;

/// <summary>How a slice fades while it slides.</summary>
public sealed class FadeTime
{
    /// <summary>Whether this fade applies.</summary>
    public bool choose;

    /// <summary>Whether the slice fades in rather than out.</summary>
    public bool chooseFadeOut;

    /// <summary>Seconds into the slide when the fade begins.</summary>
    public float fadeTime;

    /// <summary>Length of the fade, in seconds.</summary>
    public float fadeDuration;
}
