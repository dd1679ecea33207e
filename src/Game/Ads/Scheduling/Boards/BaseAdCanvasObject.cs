using System.Numerics;

namespace duzero.sdk;

/// <summary>One ad board in a scene. It can follow the height of a target and look at it.</summary>
public sealed class BaseAdCanvasObject : Component
{
    const float ClimbingSpeed = 7.5f;
    const float LeastChange = 0.1f;
    const float IgnoredMove = 1;

    public AdCanvasSize adType;
    public string placement = "";
    public SceneObject? target;

    /// <summary>The way the board looks.</summary>
    public Vector3 forward;

    /// <summary>1: it keeps looking at the target; 2: it looks once; 0: it stays as it is.</summary>
    public int stateLoockat;

    /// <summary>The frame around the pictures, and the pictures for the time without an ad.</summary>
    public List<SceneObject> listObBoard = [], listDefault = [];

    bool isFollowY;
    float yTagetOrigin, preYtaget, yWillSet;

    /// <summary>The service that owns the board.</summary>
    public BaseAdCanvas? adCanvasHelper { get; internal set; }
    public bool isAdLoaded { get; set; }

    public void setFollowY(bool isfl)
    {
        isFollowY = isfl;
        yWillSet = 0;
        if (target.Exists()) yTagetOrigin = preYtaget = target.Position.Y;
    }

    public void hideBillboards(bool isHide) => listObBoard.ForEach(o => o.ActiveSelf = !isHide);

    public void hideDefault(bool isHide)
    {
        listDefault.ForEach(o => o.ActiveSelf = !isHide);
        if (isHide) hideBillboards(true);
    }

    public void setScaleAd(Vector2 scale) => Owner.LocalScale = scale;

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
