namespace Simulator;

/// <summary>Events that a plug-in reports about an ad.</summary>
public enum AdEvent { Loaded, LoadFailed, Showed, ShowFailed, Impression, Paid, Clicked, Rewarded, Dismissed }
