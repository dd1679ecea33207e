public abstract partial class AbsMiniGame
{
    /// <summary>Zoom per unit of shake, which keeps the edge of the background out of view.</summary>
    const float ZoomPerShake = 1.8f;

    /// <summary>From this strength on, a shake also freezes the game for a moment.</summary>
    const float FreezeThreshold = 0.08f, SecondsOfFreeze = 0.05f;

    /// <summary>Shakes the camera and zooms in for a moment, as on a heavy impact.</summary>
    protected internal void ShakeCamera(float strength, float seconds = 0.25f)
    {
        if (strength >= FreezeThreshold) this.FreezeTime(SecondsOfFreeze);
        var camera = Camera.Main!;
        Tweens.Kill(camera, complete: true);
        var height = camera.HalfHeight;
        camera.Owner.Shake(seconds, strength).Id(camera);
        Tweening.Value(height - ZoomPerShake * strength, height, seconds, h => camera.HalfHeight = h, camera).Ease(Ease.InQuad);
    }
}
