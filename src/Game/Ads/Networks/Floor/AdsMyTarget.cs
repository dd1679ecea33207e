using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>The myTarget network.</summary>
public sealed class AdsMyTarget() : FloorNetwork(AdMediation.MyTarget, AdsMyTargetBridge.EventsOf, staysLoadedWhileShown: true)
{
    protected override bool HasPlugIn => AdsMyTargetBridge.HasPlugIn;
    protected override FloorPlugIn PlugIn => AdsMyTargetBridge.PlugIn;

    protected override (string, string, string) BuiltIn =>
        (AdIdsConfig.TargetBnFloor, AdIdsConfig.TargetFullFloor, AdIdsConfig.TargetGiftFloor);

    public override string getname() => "mytarget";

    protected override ref string BannerSteps(ObjectAdsCf config) => ref config.mytargetStepFloorECPMBanner;
    protected override ref string FullSteps(ObjectAdsCf config) => ref config.mytargetStepFloorECPMFull;
    protected override ref string GiftSteps(ObjectAdsCf config) => ref config.mytargetStepFloorECPMGift;
}
