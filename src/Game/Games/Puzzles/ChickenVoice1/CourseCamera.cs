namespace Fazzle;

/// <summary>Keeps the camera ahead of the chicken; the sky moves with it, and the hills follow more slowly.</summary>
sealed class CourseCamera : Component
{
    const float LookAhead = 1.5f, FarParallax = 0.2f, NearParallax = 0.45f;

    public required SceneObject chicken;
    public required SceneObject sky, farHills, nearHills;

    static bool CanMove => PimbrelMain.UIManager.Instance?.checkCam != false;

    protected override void OnLateFrame()
    {
        if (!CanMove || Camera.Main is not { } camera) return;
        var x = chicken.RenderPosition.X + LookAhead;
        camera.Owner.Position = camera.Owner.Position with { X = x };
        sky.Position = sky.Position with { X = x };
        farHills.Position = farHills.Position with { X = x * (1 - FarParallax) };
        nearHills.Position = nearHills.Position with { X = x * (1 - NearParallax) };
    }
}
