namespace Simulator;

/// <summary>What a plug-in tells about an ad.</summary>
public enum AdMoment { Loaded, LoadFailed, Showed, ShowFailed, Impression, Paid, Clicked, Rewarded, Dismissed }
