using duzero.plugin.Android;

namespace duzero.sdk;

public sealed class AdsMyYandexBridge : FloorBridge<AdsMyYandexBridge, AdsMyYandexAndroid>;
