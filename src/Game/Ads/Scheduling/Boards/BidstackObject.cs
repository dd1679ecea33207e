namespace duzero.sdk;

/// <summary>A board of <see cref="BidstackHelper"/>. Nothing in the game uses this.</summary>
public sealed class BidstackObject : BaseAdCanvasObject
{
    /// <summary>The shape of the board's ads; see <see cref="BidstackHelper.getPlacementId"/>.</summary>
    public BidstackPlacementType placementType;
}
