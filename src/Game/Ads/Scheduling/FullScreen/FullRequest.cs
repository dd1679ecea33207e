namespace duzero.sdk;

/// <summary>What one request for an interstitial asked for and was allowed.</summary>
sealed record FullRequest(string Placement, int OnPlaying, bool WaitAd, bool HideClose, bool CountsCalls)
{
    /// <summary>Shown although the gap between interstitials had not passed; it starts no new gap.</summary>
    public bool IsEarly { get; set; }
    public bool AllowsSecond { get; set; }

    public bool SetsTimes => OnPlaying != 2;
    public bool IsSplash => Placement is AdsBase.PLFullSplash or AdsBase.PLFullResume;
}
