using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>The Yandex network.</summary>
public sealed class AdsMyYandex() : FloorNetwork(AdMediation.Yandex, AdsMyYandexBridge.EventsOf)
{
    protected override bool HasPlugIn => AdsMyYandexBridge.HasPlugIn;
    protected override FloorPlugIn PlugIn => AdsMyYandexBridge.PlugIn;

    protected override (string, string, string) BuiltIn =>
        (AdIdsConfig.YandexBnFloor, AdIdsConfig.YandexFullFloor, AdIdsConfig.YandexGiftFloor);

    public override string getname() => "myYandex";

    protected override ref string BannerSteps(ObjectAdsCf config) => ref config.yandexStepFloorECPMBanner;
    protected override ref string FullSteps(ObjectAdsCf config) => ref config.yandexStepFloorECPMFull;
    protected override ref string GiftSteps(ObjectAdsCf config) => ref config.yandexStepFloorECPMGift;
}
