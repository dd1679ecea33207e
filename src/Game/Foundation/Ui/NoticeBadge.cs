/*
 * Each time the badge is enabled, it pops up from zero scale and repeats a pause, a full hop and a
 * half-height hop, until disabling it ends the loop.
 */
namespace Foundation;

/// <summary>Makes a notice badge hop from time to time while it is visible.</summary>
public sealed class NoticeBadge : Component
{
    const float Height = 14, HopSeconds = 0.22f, PauseSeconds = 1.3f;

    Vector2 home;

    protected override void OnCreate() => home = Owner.LocalPosition;

    protected override void OnEnable()
    {
        Owner.LocalScale = Vector2.Zero;
        Owner.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        new Sequence(Owner)
            .Gap(PauseSeconds)
            .Append(Owner.MoveLocalYTo(home.Y + Height, HopSeconds).Ease(Ease.OutQuad).Loops(2, LoopKind.Yoyo))
            .Append(Owner.MoveLocalYTo(home.Y + Height / 2, HopSeconds / 1.5f).Ease(Ease.OutQuad).Loops(2, LoopKind.Yoyo))
            .Loops(-1);
    }

    protected override void OnDisable()
    {
        // The kill can interrupt a hop in mid-air, so the position is reset to the one stored in
        // OnCreate.
        Tweens.Kill(Owner);
        Owner.LocalPosition = home;
    }
}
