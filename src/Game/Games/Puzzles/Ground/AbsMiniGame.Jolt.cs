public abstract partial class AbsMiniGame
{
    /// <summary>Zoom per unit of shake, which keeps the edge of the picture out of view.</summary>
    const float ZoomForShake = 1.8f;

    /// <summary>From this strength on, a jolt also freezes the game for a moment.</summary>
    const float Heavy = 0.08f, SecondsOfBreath = 0.05f;

    /// <summary>Shakes the camera and zooms in for a moment, as on a heavy impact.</summary>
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
