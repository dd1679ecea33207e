namespace Engine;

public enum BodyKind { Static, Kinematic, Dynamic }

/// <summary>Gives the colliders of an object, and of those below it that have no body of their own, one rigid body.</summary>
public sealed partial class Body : Component
{
    public BodyKind Kind { get; set; } = BodyKind.Dynamic;
    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second.</summary>
    public float Spin { get; set; }
    public float Mass { get; set; } = 1;
    public float GravityScale { get; set; } = 1;
    public float Drag { get; set; }
    public float SpinDrag { get; set; }
    public bool FreezeRotation { get; set; }
    public bool FreezePosition { get; set; }

    /// <summary>Keeps a fast body from passing through thin ones.</summary>
    public bool IsFast { get; set; }

    /// <summary>Whether it takes part in the simulation at all.</summary>
    public bool Simulated { get; set; } = true;
}
