namespace Myapi;

/// <summary>The events of the log; the backend knows them by these names.</summary>
public enum MyEventLog { login, logLevel, logInApp, logResource, logSessionMode, logAd, logDie, AdsMaxConversionData }
