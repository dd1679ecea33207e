namespace duzero.sdk;

/// <summary>A full-screen ad that a network has accepted and not yet ended.</summary>
sealed class RunningAd(AdsBase network, AdSequence sequence, bool isSecond, Action? ended)
{
    // Seconds that an ad may take to appear (less for a second ad, because the game is already waiting), and to report its end
    // once it has left the screen.
    const float LongestSilence = 10, LongestSilenceOfSecond = 4;
    const float LongestFarewell = 2;

    float silence;

    public AdsBase Network => network;
    public AdSequence Sequence => sequence;
    public bool IsSecond => isSecond;

    /// <summary>Whether the network has reported that the ad is on the screen.</summary>
    public bool IsShown { get; set; }

    /// <summary>Whether the ad has suspended the game.</summary>
    public bool WasUp { get; private set; }
    public bool IsOver { get; private set; }

    public void MarkUp()
    {
        WasUp = true;
        silence = 0;
    }

    /// <summary>Counts the seconds for which the game runs although the ad should be up. Returns true when the ad must be given up.</summary>
    public bool IsLost(float seconds)
    {
        silence += seconds;
        return silence >= (WasUp ? LongestFarewell : isSecond ? LongestSilenceOfSecond : LongestSilence);
    }

    public void End()
    {
        IsOver = true;
        ended?.Invoke();
    }
}
