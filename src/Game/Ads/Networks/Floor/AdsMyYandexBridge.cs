using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>Connects the game to the Yandex plug-in.</summary>
public sealed class AdsMyYandexBridge : FloorBridge<AdsMyYandexBridge, AdsMyYandexAndroid>;
