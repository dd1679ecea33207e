using duzero.sdk;

namespace duzero.plugin.Android;

/// <summary>Calls the Yandex plug-in.</summary>
public sealed class AdsMyYandexAndroid() : FloorPlugIn(AdsMyYandexName, IFAdsMyYandexName)
{
    public const string AdsMyYandexName = "duzero.plugin.myads.myyandex.AdsMyYandex";
    public const string IFAdsMyYandexName = "duzero.plugin.myads.myyandex.IFAdsMyYandex";

    protected override AdEvents? EventsOf(string kind) => AdsMyYandexBridge.Instance != null ? AdsMyYandexBridge.EventsOf(kind) : null;
}
