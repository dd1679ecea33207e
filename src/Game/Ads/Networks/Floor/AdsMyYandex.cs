using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>The Yandex network.</summary>
public sealed class AdsMyYandex() : FloorNetwork(AdMediation.Yandex, AdsMyYandexBridge.EventsOf)
{
    public override string getname() => "myYandex";

    protected override bool HasPlugIn => AdsMyYandexBridge.HasPlugIn;
    protected override FloorPlugIn PlugIn => AdsMyYandexBridge.PlugIn;

    protected override ref string BannerSteps(ObjectAdsCf config) => ref config.yandexStepFloorECPMBanner;
    protected override ref string FullSteps(ObjectAdsCf config) => ref config.yandexStepFloorECPMFull;
    protected override ref string GiftSteps(ObjectAdsCf config) => ref config.yandexStepFloorECPMGift;
    protected override (string, string, string) BuiltIn =>
        (AdIdsConfig.YandexBnFloor, AdIdsConfig.YandexFullFloor, AdIdsConfig.YandexGiftFloor);
}
