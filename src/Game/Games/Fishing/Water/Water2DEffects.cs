namespace Fishing;

/// <summary>The surface of the sea: it bobs, and splashes where an object with a body passes through.</summary>
public sealed class Water2DEffects : Component
{
    const float ExitSpeedFactor = 0.25f, ExitMassFactor = 8, MaxExitPower = 6, MinExitPitch = 0.6f;

    /// <summary>Creates a splash below a parent.</summary>
    public required Func<SceneObject, Water2DSplashFX> SplashFXPrefab;

    /// <summary>Number of splashes that are created in advance and used in turn.</summary>
    public int SplashFXPrecache = 30;

    /// <summary>Factor from an object's momentum to the power of its splash.</summary>
    public float SplashFXPowerScale = 0.1f;

    /// <summary>Lowest power that makes a splash.</summary>
    public float SplashFXPowerThreshold = 0.1f;
    public Clip[] SplashFXSounds = [];
    public float SplashFXPowerToVolume = 1, SplashFXPowerToPitch = 1;

    /// <summary>Number of bobbing cycles per second.</summary>
    public float FloatingSpeed = 1;

    /// <summary>How far the surface sinks in each bobbing cycle, in units.</summary>
    public float FloatingRange = 1;

    Buoyancy _buoyancyEffector2D = null!;
    Water2DSplashFX[] _splashCache = [];
    float _surfaceLevel;
    int _splash;

    protected override void OnCreate()
    {
        _buoyancyEffector2D = Get<Buoyancy>();
        _surfaceLevel = _buoyancyEffector2D.SurfaceLevel;
        var container = new SceneObject("Splash Container", Owner);
        _splashCache = [.. Enumerable.Range(0, SplashFXPrecache).Select(_ => SplashFXPrefab(container))];
    }

    protected override void OnFixedStep()
    {
        var cycle = (float)(FloatingSpeed * Time.Now % 1);
        _buoyancyEffector2D.SurfaceLevel = _surfaceLevel - FloatingRange * 0.5f * (MathF.Sin(cycle * MathF.Tau) + 1);
    }

    protected override void OnTriggerBegin(Contact contact)
    {
        if (contact.Other.Body is not { Kind: BodyKind.Dynamic } body) return;
        var power = SplashFXPowerScale * -body.Velocity.Y * body.Mass;
        Splash(contact.Other.Owner.Position.X, power, SplashFXPowerToPitch / power);
    }

    protected override void OnTriggerEnd(Contact contact)
    {
        if (contact.Other is { IsLive: true, Body: { Kind: BodyKind.Dynamic } body })
            SplashOnExit(contact.Other.Owner.Position.X, body.Velocity.Y, body.Mass);
    }

    /// <summary>Shows the splash of an object that leaves the water.</summary>
    public void SplashOnExit(float x, float speed, float mass)
    {
        var power = MathF.Min(SplashFXPowerScale * speed * ExitSpeedFactor * mass * ExitMassFactor, MaxExitPower);
        Splash(x, power, MathF.Max(2 / power, MinExitPitch));
    }

    void Splash(float x, float power, float pitch)
    {
        if (power < SplashFXPowerThreshold) return;
        var splash = _splashCache[_splash];
        _splash = (_splash + 1) % _splashCache.Length;
        splash.Owner.Position = new Vector2(x, _buoyancyEffector2D.SurfaceAt(x));
        splash.Play(power, SplashFXSounds[Dice.Shared.Next(SplashFXSounds.Length)], MathF.Min(power * SplashFXPowerToVolume, 1), pitch);
        GetOrNull<WaterSurface>()?.Push(x, -power, power);
    }
}
