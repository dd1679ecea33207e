namespace Myapi;

/// <summary>The kinds of ad in the log, as the backend names them.</summary>
public enum AdsTypeLog { Interstitial, Reward }
