using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>Connects the game to the myTarget plug-in.</summary>
public sealed class AdsMyTargetBridge : FloorBridge<AdsMyTargetBridge, AdsMyTargetAndroid>;
