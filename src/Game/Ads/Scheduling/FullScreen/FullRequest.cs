namespace duzero.sdk;

/// <summary>Parameters of a request for an interstitial, and what the rules allow for it.</summary>
/// <param name="OnPlaying">0 unless the ad interrupts play; then 1, or 2 if it doesn't restart the gap between interstitials.</param>
sealed record FullRequest(string Placement, int OnPlaying, bool WaitAd, bool HideClose, bool CountsCalls)
{
    /// <summary>Whether the ad was shown before the gap between interstitials had passed; it then doesn't restart this gap.</summary>
    public bool IsEarly { get; set; }
    public bool AllowsSecond { get; set; }

    public bool RestartsGap => OnPlaying != 2;
    public bool IsSplash => Placement is AdsBase.PLFullSplash or AdsBase.PLFullResume;
}
