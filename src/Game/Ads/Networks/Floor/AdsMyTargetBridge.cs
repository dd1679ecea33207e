using duzero.plugin.Android;

namespace duzero.sdk;

public sealed class AdsMyTargetBridge : FloorBridge<AdsMyTargetBridge, AdsMyTargetAndroid>;
