namespace PimbrelJump;

/// <summary>Shows a pulsing bubble around the hero while a shield is active, except on the rocket, where there is no room for it.</summary>
public sealed class ShieldBubble : Component
{
    const float PulseSize = 0.02f, PulsesPerSecond = 0.6f, SecondsToGrow = 0.15f;

    public required SceneObject bubble;

    float size;

    protected override void OnLateFrame()
    {
        var direction = PimbrelMain.Instance!._userBooter ? -1 : 1;
        // The bubble of a broken shield disappears at once instead of shrinking.
        size = ScoreController.Instance!.shield.ActiveSelf ? Math.Clamp(size + direction * Time.Delta / SecondsToGrow, 0, 1) : 0;
        bubble.ActiveSelf = size > 0;
        bubble.LocalScale = new Vector2(size + PulseSize * (1 + MathF.Sin((float)Time.Now * PulsesPerSecond * MathF.Tau)));
    }
}
