namespace Merge;

/// <summary>Fades an object over the jar while the dropper is behind it.</summary>
public sealed class OcclusionFader : Component
{
    const float FadeDistance = 150, FadedAlpha = 0.2f, FadeSpeed = 6;

    public required Group group;

    protected override void OnFrame()
    {
        if (GameManager.Instance?.currentMode is not { IsLive: true } mode) return;
        var stick = (mode as AdventureMode)?.stick ?? mode.GetOrNull<ClassicDropper>()?.stick;
        if (stick == null) return;

        var dropper = Canvas.FromScreen(CameraManager.Instance!.mainCamera.ToScreen(stick.Position));
        var targetAlpha = MathF.Abs(dropper.X - Owner.Position.X) < FadeDistance ? FadedAlpha : 1;
        group.Alpha += Math.Clamp(targetAlpha - group.Alpha, -FadeSpeed * Time.Delta, FadeSpeed * Time.Delta);
    }
}
