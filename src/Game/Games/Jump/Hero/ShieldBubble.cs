namespace PimbrelJump;

/// <summary>Shows the hero in a breathing bubble while a shield protects him; the rocket has no room for it.</summary>
public sealed class ShieldBubble : Component
{
    const float Breath = 0.02f, BreathsPerSecond = 0.6f, SecondsToGrow = 0.15f;

    public SceneObject bubble = null!;

    float size;

    protected override void OnLateFrame()
    {
        bubble.ActiveSelf = ScoreController.Instance!.shield.ActiveSelf && !PimbrelMain.Instance!._userBooter;
        size = bubble.ActiveSelf ? MathF.Min(size + Time.Delta / SecondsToGrow, 1) : 0;
        bubble.LocalScale = new Vector2(size + Breath * (1 + MathF.Sin((float)Time.Now * BreathsPerSecond * MathF.Tau)));
    }
}
