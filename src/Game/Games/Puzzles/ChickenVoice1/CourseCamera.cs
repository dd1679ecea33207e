namespace Fazzle;

/// <summary>Keeps the camera ahead of the chicken; the sky moves with it, and the hills follow more slowly.</summary>
sealed class CourseCamera : Component
{
    const float Ahead = 1.5f, FarShare = 0.2f, NearShare = 0.45f;

    public SceneObject chicken = null!, sky = null!, farHills = null!, nearHills = null!;

    static bool MayMove => PimbrelMain.UIManager.Instance.OrNull()?.checkCam != false;

    protected override void OnLateFrame()
    {
        if (!MayMove || Camera.Main is not { } camera) return;
        var x = chicken.SeenPosition.X + Ahead;
        camera.Owner.Position = camera.Owner.Position with { X = x };
        sky.Position = sky.Position with { X = x };
        farHills.Position = farHills.Position with { X = x * (1 - FarShare) };
        nearHills.Position = nearHills.Position with { X = x * (1 - NearShare) };
    }
}
