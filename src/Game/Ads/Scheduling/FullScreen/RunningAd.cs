namespace duzero.sdk;

/// <summary>A full-screen ad that a network has accepted and not yet ended.</summary>
sealed class RunningAd(AdsBase network, AdSequence sequence, bool isSecond, Action? ended)
{
    // A network may take its time to open an ad, but behind a first ad the game is waiting already; one that is gone from
    // the screen owes its end at once.
    const float LongestSilence = 10, LongestSilenceOfSecond = 4;
    const float LongestFarewell = 2;

    float silence;

    public AdsBase Network => network;
    public AdSequence Sequence => sequence;
    public bool IsSecond => isSecond;

    /// <summary>Its network said that it is on the screen.</summary>
    public bool IsShown { get; set; }

    /// <summary>It held the game still.</summary>
    public bool WasUp { get; private set; }
    public bool IsOver { get; private set; }

    public void MarkUp()
    {
        WasUp = true;
        silence = 0;
    }

    /// <summary>Counts the seconds in which the game runs although the ad should be on the screen; true when it must be given up.</summary>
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
