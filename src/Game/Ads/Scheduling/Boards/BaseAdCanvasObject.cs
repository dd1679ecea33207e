using System.Numerics;

namespace duzero.sdk;

/// <summary>An ad board in a scene: its position and the target that it faces.</summary>
public abstract class BaseAdCanvasObject : Component
{
    /// <summary>Makes <see cref="setFollowY"/> start from the target's current height.</summary>
    public const float CurrentHeight = -10000;

    const float VerticalSpeed = 7.5f;
    const float MinChange = 0.1f;
    const float FollowThreshold = 1;

    public AdCanvasSize adType;
    public string placement = "";
    public Vector2 pos;
    public SceneObject? target;

    /// <summary>The direction that the board faces.</summary>
    public Vector3 forward;

    /// <summary>1: keeps facing the target; 2: turns to it once; 0: doesn't turn.</summary>
    public int stateLoockat;

    /// <summary>The faces of the board.</summary>
    public List<BaseAdInfo> listAdInfo = [];

    /// <summary>The frame around the faces.</summary>
    public List<SceneObject> listObBoard = [];

    /// <summary>Heights of the frame's objects at scale 1.</summary>
    readonly Dictionary<SceneObject, float> frameHeights = [];

    Vector2 scaleAdSize = Vector2.One;
    bool isFollowY;

    /// <summary>The target's height when the board began to follow it.</summary>
    float yTagetOrigin;

    /// <summary>The target's height when the board last reacted to it.</summary>
    float preYtaget;

    /// <summary>How far the board still has to move up, or down if negative.</summary>
    float yWillSet;

    /// <summary>The service that owns the board.</summary>
    public BaseAdCanvas? adCanvasHelper { get; private set; }

    public bool isHideBillboard { get; private set; }

    /// <summary>Whether faces without an ad stay empty.</summary>
    public bool isHideDefault { get; private set; }

    protected virtual bool HasImage => isLoaded() || AdCanvasHelper.cf_adcanvas_alshow == 1;

    /// <summary>Initialises a new board; the image fills it until there is an ad.</summary>
    public void initAds(BaseAdCanvas adhelper, string placement, Sprite? ttdf)
    {
        adCanvasHelper = adhelper;
        this.placement = placement;
        foreach (var face in listAdInfo)
        {
            if (face.defaultMesh != null && ttdf != null)
                face.defaultMesh.Sprite = ttdf;
        }
        if (HasImage) showAds();
        else hideAds();
    }

    public void setPlacement(string placement) => this.placement = placement;

    /// <summary>Cancels a pending change of height.</summary>
    public void enableMesh() => yWillSet = 0;

    /// <summary>Sets whether the board follows changes of its target's height, starting from <paramref name="yTaget"/>.</summary>
    public void setFollowY(bool isfl, float yTaget)
    {
        isFollowY = isfl;
        if (!target.Exists()) return;
        preYtaget = yTaget > CurrentHeight ? yTaget : target.Position.Y;
        yTagetOrigin = preYtaget;
    }

    public void setRotation(Vector3 rot) => Owner.LocalRotation = rot.Z;

    public virtual bool isLoaded() => listAdInfo.Exists(face => face.isAdLoaded);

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
            frameHeights.TryAdd(frame, frame.LocalPosition.Y);
            frame.LocalScale = scaleAdSize;
            frame.LocalPosition = new(0, frameHeights[frame] * scaleAdSize.Y);
            frame.ActiveSelf = !isHideBillboard;
        }
    }

    public virtual void hideAds()
    {
        foreach (var face in listAdInfo)
        {
            SetHolderVisible(face, isVisible: false);
            face.mesh.IsOn = false;
            face.defaultMesh?.IsOn = false;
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
            face.defaultMesh?.Owner.ActiveSelf = !isHide;
            if (isHide) SetHolderVisible(face, isVisible: false);
        }
        if (isHide) hideBillboards(true);
    }

    public void setScaleAd(Vector2 scale)
    {
        scaleAdSize = scale;
        foreach (var face in listAdInfo)
        {
            face.defaultScaleFace ??= face.Holder.LocalScale;
            face.Holder.LocalScale = face.defaultScaleFace.Value * scale;
        }
    }

    protected override void OnFrame()
    {
        if (!target.Exists()) return;
        if (isFollowY) FollowHeight(target.Position.Y);
        if (stateLoockat == 0) return;
        forward = new Vector3(target.Position.X - Owner.Position.X, 0, 0);
        if (stateLoockat == 2) stateLoockat = 0;
    }

    void FollowHeight(float height)
    {
        if (Math.Abs(height - yTagetOrigin) > FollowThreshold)
        {
            yWillSet += height - preYtaget;
            preYtaget = height;
        }
        if (Math.Abs(yWillSet) <= MinChange) return;
        var maxStep = VerticalSpeed * Time.Delta;
        var step = Math.Clamp(yWillSet, -maxStep, maxStep);
        yWillSet -= step;
        Owner.Position += new Vector2(0, step);
    }

    static void SetHolderVisible(BaseAdInfo face, bool isVisible) => face.Holder.GetOrNull<Renderer>()?.IsOn = isVisible;
}
