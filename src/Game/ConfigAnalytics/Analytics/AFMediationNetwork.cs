namespace duzero.sdk;

/// <summary>Ad mediation platforms, numbered as the attribution service expects.</summary>
public enum AFMediationNetwork : long { GoogleAdMob = 1, IronSource = 2, ApplovinMax = 3, Custom = 13, DirectMonetization = 14 }
