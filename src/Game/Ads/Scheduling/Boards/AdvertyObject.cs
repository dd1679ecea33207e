namespace duzero.sdk;

/// <summary>A board of <see cref="AdvertyHelper"/>; its faces are centred horizontally. Nothing in the game uses this.</summary>
public sealed class AdvertyObject : BaseAdCanvasObject
{
    public override void showAds()
    {
        foreach (var face in listAdInfo) face.mesh.Owner.LocalPosition = new(0, face.mesh.Owner.LocalPosition.Y);
        base.showAds();
    }
}
