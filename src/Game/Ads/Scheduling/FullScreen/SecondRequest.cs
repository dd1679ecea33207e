namespace duzero.sdk;

/// <summary>A second full-screen ad that joins the sequence of a first one.</summary>
/// <param name="IsFull">The first one is an interstitial, not a rewarded ad.</param>
/// <param name="Network">Name of the first one's network, when both come together.</param>
sealed record SecondRequest(string Placement, int Level, bool HideClose, bool IsFull, int OnPlaying, bool WaitAd, bool CountsCalls, float TimeDelay, string Network, bool CloseOnClick);
