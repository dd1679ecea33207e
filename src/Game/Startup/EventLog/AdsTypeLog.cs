namespace Myapi;

/// <summary>The kinds of advertisement in the log, as the backend names them.</summary>
public enum AdsTypeLog { Interstitial, Reward }
