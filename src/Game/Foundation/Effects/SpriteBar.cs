/// <summary>
/// A health bar above a figure. It changes at once, a second bar follows slowly, and both hide after a while without changes.
/// </summary>
public sealed class SpriteBar : Component
{
    const float HideAfter = 3;

    /// <summary>Fraction of the gap that the second bar closes in a frame.</summary>
    const float FollowRate = 0.1f;
    const float FramesPerSecond = 60;

    public required SceneObject fillbar;
    public SceneObject? shrinkBar;

    /// <summary>Seconds before the second bar follows.</summary>
    public float shrinkTime = 0.5f;

    /// <summary>Whether the bar is also scaled vertically.</summary>
    public bool scaleY;

    float shrinkTimer, deactiveTimer;

    public void Initialize()
    {
        fillbar.LocalScale = scaleY ? Vector2.One : fillbar.LocalScale with { X = 1 };
        Deactive();
    }

    public void UpdateBar(float normalizeAmount)
    {
        var amount = Math.Max(normalizeAmount, 0);
        Owner.ActiveSelf = true;
        fillbar.LocalScale = new Vector2(amount, scaleY ? amount : fillbar.LocalScale.Y);
        shrinkTimer = shrinkTime;
        deactiveTimer = HideAfter;
    }

    public void Deactive() => Owner.ActiveSelf = false;

    protected override void OnFrame()
    {
        deactiveTimer -= Time.Delta;
        if (deactiveTimer <= 0) Deactive();
        if (shrinkBar == null) return;
        shrinkTimer -= Time.Delta;
        if (shrinkTimer > 0) return;
        var t = 1 - MathF.Pow(1 - FollowRate, Time.Delta * FramesPerSecond);
        shrinkBar.LocalScale = shrinkBar.LocalScale with { X = float.Lerp(shrinkBar.LocalScale.X, fillbar.LocalScale.X, t) };
    }
}
