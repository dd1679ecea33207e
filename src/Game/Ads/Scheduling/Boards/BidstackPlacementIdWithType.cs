namespace duzero.sdk;

/// <summary>The placements for one shape of ad; they take turns.</summary>
public sealed class BidstackPlacementIdWithType
{
    public BidstackPlacementType type;
    public List<string> listPlacements = [];
    public int idx;
}
