using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>The physics world. Contacts are collected during a step and delivered after it.</summary>
public static partial class Physics
{
    public static readonly Vector2 NormalGravity = new(0, -9.81f);

    internal static readonly List<RigidBody> Bodies = [];
    internal static readonly List<Collider> Colliders = [];
    internal static readonly List<Hinge> Hinges = [];

    static Physics() => Statics.OnReset(Clear);

    public static Vector2 Gravity { get; set; } = NormalGravity;

    internal static World World { get; private set; } = NewWorld();

    /// <summary>The body to which a hinge is attached when it has no other.</summary>
    internal static nkast.Aether.Physics2D.Dynamics.Body Ground { get; private set; } = World.CreateBody();

    static void Clear()
    {
        Gravity = NormalGravity;
        Array.Fill(collisionMasks, uint.MaxValue);
        Bodies.Clear();
        Colliders.Clear();
        Hinges.Clear();
        pairs.Clear();
        changedPairs.Clear();
        detectedPairs.Clear();
        World = NewWorld();
        Ground = World.CreateBody();
    }

    // The solver's gravity is zero, as each body applies its own before a step.
    static World NewWorld()
    {
        var newWorld = new World(Vector2.Zero.ToSolver());
        newWorld.ContactManager.BeginContact = BeginContact;
        newWorld.ContactManager.EndContact = EndContact;
        return newWorld;
    }
}
