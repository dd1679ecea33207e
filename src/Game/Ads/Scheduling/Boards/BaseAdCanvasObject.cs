using System.Numerics;

namespace duzero.sdk;

/// <summary>One ad board in a scene: where it stands and whom it looks at. What it shows stands in a file of its own.</summary>
public abstract partial class BaseAdCanvasObject : Component
{
    /// <summary>Asks <see cref="setFollowY"/> for the height at which the target is now.</summary>
    public const float OwnHeight = -10000;

    const float ClimbingSpeed = 7.5f;
    const float LeastChange = 0.1f;
    const float IgnoredMove = 1;

    public AdCanvasSize adType;
    public string placement = "";
    public Vector2 pos;
    public SceneObject? target;

    /// <summary>The way the board looks.</summary>
    public Vector3 forward;

    /// <summary>1: it keeps looking at the target; 2: it looks once; 0: it stays as it is.</summary>
    public int stateLoockat;

    bool isFollowY;
    float yTagetOrigin, preYtaget, yWillSet;

    /// <summary>The service that owns the board.</summary>
    public BaseAdCanvas? adCanvasHelper { get; private set; }

    /// <summary>Takes up a new board; the picture fills it until there is an ad.</summary>
    public void initAds(BaseAdCanvas adhelper, string placement, Sprite? ttdf)
    {
        (adCanvasHelper, this.placement) = (adhelper, placement);
        foreach (var face in listAdInfo)
            if (face.defaultMesh != null && ttdf != null)
                face.defaultMesh.Sprite = ttdf;
        if (HasPicture) showAds();
        else hideAds();
    }

    public void setPlacement(string placement) => this.placement = placement;

    /// <summary>Forgets a climb that was under way.</summary>
    public void enableMesh() => yWillSet = 0;

    /// <summary>Lets the board rise and sink with its target, from a height on.</summary>
    public void setFollowY(bool isfl, float yTaget)
    {
        isFollowY = isfl;
        if (target.Exists()) yTagetOrigin = preYtaget = yTaget > OwnHeight ? yTaget : target.Position.Y;
    }

    public void setRotation(Vector3 rot) => Owner.LocalRotation = rot.Z;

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
        if (Math.Abs(height - yTagetOrigin) > IgnoredMove)
        {
            yWillSet += height - preYtaget;
            preYtaget = height;
        }
        if (Math.Abs(yWillSet) <= LeastChange) return;
        var longest = ClimbingSpeed * Time.Delta;
        var step = Math.Clamp(yWillSet, -longest, longest);
        yWillSet -= step;
        Owner.Position += new Vector2(0, step);
    }
}
