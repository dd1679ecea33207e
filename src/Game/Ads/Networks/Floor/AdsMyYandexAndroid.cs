using duzero.sdk;

namespace duzero.plugin.Android;

public sealed class AdsMyYandexAndroid() : FloorPlugIn(AdsMyYandexName, IFAdsMyYandexName)
{
    public const string AdsMyYandexName = "duzero.plugin.myads.myyandex.AdsMyYandex";
    public const string IFAdsMyYandexName = "duzero.plugin.myads.myyandex.IFAdsMyYandex";

    protected override AdEvents? EventsOf(string kind) => AdsMyYandexBridge.Instance.Exists() ? AdsMyYandexBridge.EventsOf(kind) : null;
}
