using nkast.Aether.Physics2D.Dynamics;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Engine;

/// <summary>
/// Water made of hundreds of drops, drawn as one surface. Drops collide like objects on the same layer, but report no contacts.
/// </summary>
public sealed partial class Droplets : Renderer
{
    /// <summary>A drop this far below the object is removed.</summary>
    const float MaxFall = 15;

    readonly List<SolverBody> drops = [];
    readonly List<Vector2> previousPositions = [];

    public int MaxCount { get; set; } = 600;

    /// <summary>Radius of each drop.</summary>
    public float Radius { get; set; } = 0.09f;
    public float Friction { get; set; }
    public float Bounce { get; set; } = 0.1f;

    /// <summary>Colour at the edge; <see cref="Renderer.Tint"/> is the colour inside.</summary>
    public Color RimColor { get; set; } = Color.White;

    public int Count => drops.Count;

    /// <summary>Adds a drop at a world point; returns false if there are <see cref="MaxCount"/> already.</summary>
    public bool Add(Vector2 position, Vector2 velocity = default)
    {
        if (drops.Count >= MaxCount) return false;
        var drop = Physics.World.CreateCircle(Radius, 1, position.ToSolver(), BodyType.Dynamic);
        drop.LinearVelocity = velocity.ToSolver();
        drop.FixedRotation = true;
        drop.LinearDamping = 0.1f;
        var fixture = drop.FixtureList[0];
        fixture.Friction = Friction;
        fixture.Restitution = Bounce;
        Physics.SetLayer(fixture, Owner.Layer);
        drops.Add(drop);
        previousPositions.Add(position);
        return true;
    }

    /// <summary>Returns the number of drops in an area of the world.</summary>
    public int CountIn(Box area)
    {
        var count = 0;
        foreach (var drop in drops)
            if (area.Contains(drop.Position.ToEngine()))
                count++;
        return count;
    }

    public void Clear()
    {
        while (drops.Count > 0) Remove(drops.Count - 1);
    }

    protected override void OnFixedStep()
    {
        var minY = Owner.Position.Y - MaxFall;
        for (var i = drops.Count - 1; i >= 0; i--)
        {
            var drop = drops[i];
            previousPositions[i] = drop.Position.ToEngine();
            if (previousPositions[i].Y < minY) Remove(i);
            else if (drop.Awake) drop.ApplyForce((Physics.Gravity * drop.Mass).ToSolver());
        }
    }

    protected override void OnDisable() => Clear();

    void Remove(int index)
    {
        if (drops[index].World == Physics.World) Physics.World.Remove(drops[index]);
        drops[index] = drops[^1];
        previousPositions[index] = previousPositions[^1];
        drops.RemoveAt(drops.Count - 1);
        previousPositions.RemoveAt(previousPositions.Count - 1);
    }
}
