namespace Myapi;

/// <summary>The events of the log, as the backend names them.</summary>
public enum MyEventLog { login, logLevel, logInApp, logResource, logSessionMode, logAd, logDie, AdsMaxConversionData }
