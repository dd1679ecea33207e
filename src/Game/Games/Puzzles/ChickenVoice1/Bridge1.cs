namespace Fazzle;

/// <summary>A piece of a bridge that shakes when the chicken steps on it, and then falls.</summary>
public sealed class Bridge1 : Component
{
    const int FallenLayer = 10;

    public required SceneObject sprite;

    /// <summary>Duration of the shaking, in seconds.</summary>
    public float time = 0.55f;

    /// <summary>Strength of the shaking.</summary>
    public float strength = 0.05f;

    bool isShaking;

    public void Shake()
    {
        if (isShaking) return;
        isShaking = true;
        Owner.FindAbove<VoiceGame>()?.PlayUnlessListening("Wood");
        sprite.Shake(time, strength, 5).OnDone(Fall);
    }

    void Fall()
    {
        Owner.Layer = FallenLayer;
        Get<BoxCollider>().IsTrigger = true;
        Get<Body>().Kind = BodyKind.Dynamic;
    }
}
