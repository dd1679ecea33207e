public abstract partial class AbsMiniGame
{
    /// <summary>So much nearer comes the camera for each unit that it shakes, or the picture's edge would show.</summary>
    const float ZoomForShake = 1.8f;

    /// <summary>From this strength on the world holds its breath for a moment.</summary>
    const float Heavy = 0.08f, SecondsOfBreath = 0.05f;

    /// <summary>A heavy blow: the picture jumps nearer, shakes and settles.</summary>
    protected internal void Jolt(float strength, float seconds = 0.25f)
    {
        if (strength >= Heavy) this.HoldWorld(SecondsOfBreath);
        var camera = Camera.Main!;
        Tweens.Kill(camera, complete: true);
        var height = camera.HalfHeight;
        camera.Owner.Shake(seconds, strength).Id(camera);
        Tweening.Value(height - ZoomForShake * strength, height, seconds, h => camera.HalfHeight = h, camera).Ease(Ease.InQuad);
    }
}
