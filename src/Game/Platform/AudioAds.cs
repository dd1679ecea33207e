namespace Platform;

/// <summary>The audio ad services of this build; null where there is none.</summary>
public static class AudioAds
{
    static AudioAds() => Statics.OnReset(() =>
    {
        Icon = null;
        Rectangle = null;
    });

    /// <summary>Ads with a small round image.</summary>
    public static IAudioAdService? Icon { get; set; }

    /// <summary>Ads with a card that can be skipped.</summary>
    public static IAudioAdService? Rectangle { get; set; }
}
