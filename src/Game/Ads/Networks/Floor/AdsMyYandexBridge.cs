using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>The way to the Yandex plug-in.</summary>
public sealed class AdsMyYandexBridge : FloorBridge<AdsMyYandexBridge, AdsMyYandexAndroid>;
