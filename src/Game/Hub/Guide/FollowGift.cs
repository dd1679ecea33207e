namespace PimrbelTutorial;

/// <summary>Follows a target softly.</summary>
public sealed class FollowGift : Component
{
    public SceneObject? target;

    /// <summary>Share of the way that is gone in each frame.</summary>
    public float smoothSpeed = 0.125f;

    protected override void OnLateFrame()
    {
        if (target.Exists()) Owner.Position = Vector2.Lerp(Owner.Position, target.Position, Math.Clamp(smoothSpeed, 0, 1));
    }
}
