namespace PimrbelTutorial;

/// <summary>Follows a target smoothly.</summary>
public sealed class FollowGift : Component
{
    public SceneObject? target;

    /// <summary>Fraction of the remaining distance covered in each frame.</summary>
    public float smoothSpeed = 0.125f;

    protected override void OnLateFrame()
    {
        if (target.Exists()) Owner.Position = Vector2.Lerp(Owner.Position, target.Position, Math.Clamp(smoothSpeed, 0, 1));
    }
}
