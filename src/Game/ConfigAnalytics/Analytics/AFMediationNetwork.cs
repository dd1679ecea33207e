namespace duzero.sdk;

/// <summary>The attribution service's numbers for who sold an ad.</summary>
public enum AFMediationNetwork : long { GoogleAdMob = 1, IronSource = 2, ApplovinMax = 3, Custom = 13, DirectMonetization = 14 }
