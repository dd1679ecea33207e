public abstract partial class AbsMiniGame
{
    /// <summary>So much nearer comes the camera for each unit that it shakes, or the picture's edge would show.</summary>
    const float ZoomForShake = 1.8f;

    /// <summary>A heavy blow: the picture jumps nearer, shakes and settles.</summary>
    protected void Jolt(float strength, float seconds = 0.25f)
    {
        var camera = Camera.Main!;
        Tweens.Kill(camera, complete: true);
        var height = camera.HalfHeight;
        camera.Owner.Shake(seconds, strength).Id(camera);
        Tweening.Value(height - ZoomForShake * strength, height, seconds, h => camera.HalfHeight = h, camera).Ease(Ease.InQuad);
    }

    /// <summary>The whole picture jumps for joy.</summary>
    static void Rejoice()
    {
        const float nearer = 0.95f, seconds = 0.5f;
        var camera = Camera.Main!;
        if (Tweens.IsRunning(camera)) return;
        var height = camera.HalfHeight;
        Tweening.Value(height * nearer, height, seconds, h => camera.HalfHeight = h, camera).Ease(Ease.InOutSine);
    }
}
