using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>The way to the myTarget plug-in.</summary>
public sealed class AdsMyTargetBridge : FloorBridge<AdsMyTargetBridge, AdsMyTargetAndroid>;
