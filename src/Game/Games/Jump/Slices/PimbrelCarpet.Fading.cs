namespace PimbrelJump;

public partial class PimbrelCarpet
{
    const float FadeInLength = 0.5f, FadeOutLength = 0.2333f;

    /// <summary>Seconds into the slide when the fade begins.</summary>
    public float fadeTime;

    /// <summary>Length of the fade, in seconds.</summary>
    public float fadeDuration;

    /// <summary>Whether the slice fades in rather than out.</summary>
    public bool apper;
    public bool fadeStarted;

    /// <summary>Seconds since the current slide began.</summary>
    float timeFade;

    /// <summary>Whether a slice that fades in has been hidden for the current slide.</summary>
    bool doneFadeApper;

    public void PrepareFade(bool appears, float time, float duration)
    {
        apper = appears;
        fadeTime = time;
        fadeDuration = duration;
        timeFade = 0;
        doneFadeApper = false;
        fadeStarted = false;
    }

    /// <summary>Fades a hidden slice back in, and keeps it visible.</summary>
    public void Reveal()
    {
        if (type != Fading) return;
        fadeStarted = true;
        skeletonAnimation.Play("idle", mix: FadeInLength);
    }

    void Fade()
    {
        if (type != Fading || fadeStarted) return;
        timeFade += Time.Delta;
        if (apper && !doneFadeApper)
        {
            doneFadeApper = true;
            // Hides the slice almost at once.
            skeletonAnimation.Play("fade_out").Speed = 10;
        }
        if (timeFade < fadeTime) return;
        fadeStarted = true;
        if (apper) skeletonAnimation.Play("fade_in").Speed = FadeInLength / fadeDuration;
        else skeletonAnimation.Play("fade_out").Speed = FadeOutLength / fadeDuration;
    }
}
