/// <summary>The water in a jar. Its surface rises and falls gently, and surges when something falls in.</summary>
public class WaterController : Component
{
    public const string Path = "Merge/Water";
    const float BreathTime = 1, SurgeTime = 0.1f;

    public Buoyancy buoyancyEffector = null!;
    public float idleEffect, effect, constSurfaceLevel;
    public bool isWaterEffectActive;

    Tween? loopingTween;

    public void StartLoopingEffect()
    {
        if (isWaterEffectActive) return;
        Set(constSurfaceLevel);
        loopingTween = Tweening.Value(constSurfaceLevel, constSurfaceLevel + idleEffect, BreathTime, Set, Owner).ToAndFro().Id(this);
    }

    /// <summary>Makes the surface surge when something falls in.</summary>
    public void WaterEffect()
    {
        if (isWaterEffectActive) return;
        isWaterEffectActive = true;
        loopingTween?.Kill();
        Set(constSurfaceLevel);
        new Sequence(Owner)
            .Append(Tweening.Value(constSurfaceLevel, constSurfaceLevel + effect, SurgeTime, Set))
            .Append(Tweening.Value(constSurfaceLevel + effect, constSurfaceLevel, SurgeTime, Set))
            .Call(() =>
            {
                isWaterEffectActive = false;
                StartLoopingEffect();
            }).Id(this);
    }

    protected override void OnStart() => StartLoopingEffect();
    protected override void OnDisable() => Tweens.Kill(this);

    void Set(float level) => buoyancyEffector.SurfaceLevel = level;
}
