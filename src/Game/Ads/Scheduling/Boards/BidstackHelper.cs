namespace duzero.sdk;

/// <summary>One of the services for ad boards; it asks for ads by placement.</summary>
public sealed class BidstackHelper : BaseAdCanvas
{
    /// <summary>Set by the scene.</summary>
    public List<BidstackPlacementIdWithType> listPlacementsWithType = [];

    public override AdCanvasType TypeAdCanvas => AdCanvasType.Bidstack;
    protected override string DefaultPlacement => "cvbt_default";

    /// <summary>Returns the next placement for a shape of ad, or null if there is none.</summary>
    public string? getPlacementId(BidstackPlacementType type)
    {
        var found = listPlacementsWithType.Find(p => p.type == type);
        if (found == null || found.idx >= found.listPlacements.Count) return null;
        var id = found.listPlacements[found.idx];
        found.idx = (found.idx + 1) % found.listPlacements.Count;
        return id;
    }

    public override void onShowCmpNative() => Log.Info("mysdk: adcv Bidstack onShowCmpiOS");
    public override void onCMPOK(string iABTCv2String) => Log.Info("mysdk: adcv Bidstack onCMPOK=" + iABTCv2String);
}
