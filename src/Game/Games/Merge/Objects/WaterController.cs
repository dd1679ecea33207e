/// <summary>The water in a jar. Its surface rises and falls gently, and surges when something falls in.</summary>
public sealed class WaterController : Component
{
    public const string Path = "Merge/Water";

    const float IdleWaveTime = 1, SurgeTime = 0.1f;

    public required Buoyancy buoyancyEffector;

    /// <summary>How far the surface rises and falls at rest.</summary>
    public required float idleEffect;

    /// <summary>How far the surface rises when something falls in.</summary>
    public required float effect;

    /// <summary>Height of the surface at its lowest.</summary>
    public float constSurfaceLevel;
    public bool isWaterEffectActive;

    Tween? loopingTween;

    public void StartLoopingEffect()
    {
        if (isWaterEffectActive) return;
        SetLevel(constSurfaceLevel);
        loopingTween = Tweening.Value(constSurfaceLevel, constSurfaceLevel + idleEffect, IdleWaveTime, SetLevel, Owner).PingPong().Id(this);
    }

    /// <summary>Makes the surface surge when something falls in.</summary>
    public void WaterEffect()
    {
        if (isWaterEffectActive) return;
        isWaterEffectActive = true;
        loopingTween?.Kill();
        SetLevel(constSurfaceLevel);
        new Sequence(Owner)
            .Append(Tweening.Value(constSurfaceLevel, constSurfaceLevel + effect, SurgeTime, SetLevel))
            .Append(Tweening.Value(constSurfaceLevel + effect, constSurfaceLevel, SurgeTime, SetLevel))
            .Call(() =>
            {
                isWaterEffectActive = false;
                StartLoopingEffect();
            }).Id(this);
    }

    protected override void OnStart() => StartLoopingEffect();
    protected override void OnDisable() => Tweens.Kill(this);

    void SetLevel(float level) => buoyancyEffector.SurfaceLevel = level;
}
