namespace PimbrelJump;

/// <summary>Draws light below the rising hero during a long streak.</summary>
public sealed class HopTrail : Component
{
    const float FadeSpeed = 7;

    public required PimbrelMain hero;
    public required SpriteRenderer light;

    protected override void OnFrame()
    {
        var isRising = hero is { isGrounded: false, verticalVelocity: > 0 };
        var targetAlpha = isRising && GameManager.Instance!.backGroundPerfect.IsPlaying ? 1 : 0;
        var step = FadeSpeed * Time.Delta;
        light.Tint = Color.White.WithAlpha(light.Tint.A + Math.Clamp(targetAlpha - light.Tint.A, -step, step));
    }
}
