namespace duzero.sdk;

/// <summary>A second full-screen ad that joins the sequence of a first one.</summary>
/// <param name="IsFull">Whether the first ad is an interstitial, not a rewarded ad.</param>
/// <param name="Network">Name of the first ad's network, if both show together.</param>
sealed record SecondRequest(string Placement, int Level, bool HideClose, bool IsFull, int OnPlaying, bool WaitAd, bool CountsCalls,
    float TimeDelay, string Network, bool CloseOnClick);
