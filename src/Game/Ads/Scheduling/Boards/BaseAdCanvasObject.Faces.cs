namespace duzero.sdk;

/// <summary>What a board shows: its faces and the frame around them.</summary>
public abstract partial class BaseAdCanvasObject
{
    // Set by the template
    public List<BaseAdInfo> listAdInfo = [];
    public List<SceneObject> listObBoard = [];

    readonly Dictionary<SceneObject, float> frameHeights = [];
    Vector2 scaleAdSize = Vector2.One;

    public bool isHideBillboard { get; private set; }

    /// <summary>Whether faces without an ad stay empty.</summary>
    public bool isHideDefault { get; private set; }

    public virtual bool isLoaded() => listAdInfo.Exists(face => face.isAdLoaded);

    protected virtual bool HasImage => isLoaded() || AdCanvasHelper.cf_adcanvas_alshow == 1;

    public virtual void showAds()
    {
        foreach (var face in listAdInfo)
        {
            SetHolderVisible(face, !isHideDefault);
            face.mesh.IsOn = true;
            if (face.defaultMesh == null) continue;
            face.defaultMesh.IsOn = true;
            face.defaultMesh.Owner.ActiveSelf = !isHideDefault;
        }
        setScaleAd(scaleAdSize);
        foreach (var frame in listObBoard)
        {
            if (!frameHeights.TryGetValue(frame, out var height)) frameHeights[frame] = height = frame.LocalPosition.Y;
            frame.LocalScale = scaleAdSize;
            frame.LocalPosition = new(0, height * scaleAdSize.Y);
            frame.ActiveSelf = !isHideBillboard;
        }
    }

    public virtual void hideAds()
    {
        foreach (var face in listAdInfo)
        {
            SetHolderVisible(face, false);
            face.mesh.IsOn = false;
            if (face.defaultMesh != null) face.defaultMesh.IsOn = false;
        }
        foreach (var frame in listObBoard) frame.ActiveSelf = false;
    }

    public void hideBillboards(bool isHide)
    {
        isHideBillboard = isHide;
        foreach (var frame in listObBoard) frame.ActiveSelf = !isHide;
    }

    public void hideDefault(bool isHide)
    {
        isHideDefault = isHide;
        foreach (var face in listAdInfo)
        {
            if (face.defaultMesh != null) face.defaultMesh.Owner.ActiveSelf = !isHide;
            if (isHide) SetHolderVisible(face, false);
        }
        if (isHide) hideBillboards(true);
    }

    public void setScaleAd(Vector2 scale)
    {
        scaleAdSize = scale;
        foreach (var face in listAdInfo) face.Holder.LocalScale = (face.defaultScaleFace ??= face.Holder.LocalScale) * scale;
    }

    static void SetHolderVisible(BaseAdInfo face, bool isVisible) => face.Holder.GetOrNull<Renderer>()?.IsOn = isVisible;
}
