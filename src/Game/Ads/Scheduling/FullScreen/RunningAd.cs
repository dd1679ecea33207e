namespace duzero.sdk;

/// <summary>A full-screen ad that a network has accepted and not yet ended.</summary>
sealed class RunningAd(AdsBase network, AdSequence sequence, bool isSecond, Action? onEnded)
{
    /// <summary>Seconds that an ad may take to appear.</summary>
    const float OpenTimeout = 10;

    /// <summary>Seconds that a second ad may take to appear. They are fewer, because the game is already waiting.</summary>
    const float SecondOpenTimeout = 4;

    /// <summary>Seconds that an ad may take to report its end once it has left the screen.</summary>
    const float CloseTimeout = 2;

    float elapsed;

    public AdsBase Network => network;
    public AdSequence Sequence => sequence;
    public bool IsSecond => isSecond;

    /// <summary>Whether the network has reported that the ad is on the screen.</summary>
    public bool IsShown { get; set; }

    public bool HasSuspendedGame { get; private set; }
    public bool IsOver { get; private set; }

    public void OnGameSuspended()
    {
        HasSuspendedGame = true;
        elapsed = 0;
    }

    /// <summary>Counts the seconds for which the game runs although the ad should be on the screen. Returns true on a timeout.</summary>
    public bool AdvanceTimeout(float seconds)
    {
        elapsed += seconds;
        var openTimeout = isSecond ? SecondOpenTimeout : OpenTimeout;
        return elapsed >= (HasSuspendedGame ? CloseTimeout : openTimeout);
    }

    public void End()
    {
        IsOver = true;
        onEnded?.Invoke();
    }
}
