using System.Runtime.InteropServices;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>A shape that can be touched. Without a <see cref="Body"/> on its object or an ancestor, only code can move it.</summary>
public abstract class Collider : Component
{
    static int nextNumber;

    /// <summary>Identifies the collider, and orders the two sides of a pair.</summary>
    internal readonly int Number = nextNumber++;

    readonly List<Fixture> fixtures = [];
    RigidBody? rigid;
    Matrix3x2 shapeMatrix;
    bool hasShapes;

    /// <summary>The layer that the shapes have now.</summary>
    int appliedLayer;

    /// <summary>Version of the layer rules when the layer was applied.</summary>
    int appliedRulesVersion;

    /// <summary>Whether the collider reports contacts but stops nothing.</summary>
    public bool IsTrigger { get; set { field = value; Reshape(); } }
    public Vector2 Offset { get; set { field = value; Reshape(); } }
    public float Friction { get; set { field = value; Reshape(); } } = 0.4f;
    public float Bounce { get; set { field = value; Reshape(); } }

    /// <summary>The body that carries the collider, if any.</summary>
    public Body? Body => rigid?.Body ?? Owner.FindAbove<Body>();

    internal RigidBody? Rigid => rigid;

    /// <summary>The solver's shapes. This is a span because <see cref="SceneObject.Clone"/> would copy a list.</summary>
    internal ReadOnlySpan<Fixture> Fixtures => CollectionsMarshal.AsSpan(fixtures);

    protected override void OnEnable() => Physics.Colliders.Add(this);

    protected override void OnDisable()
    {
        Physics.Colliders.Remove(this);
        Detach();
    }

    private protected void Reshape() => hasShapes = false;

    private protected abstract void AddShapes(in ShapeBuilder builder);

    /// <summary>Attaches to the nearest body above, and rebuilds the shapes if the object has moved relative to it.</summary>
    internal void Synchronize()
    {
        var body = Owner.FindAbove<Body>();
        if (rigid == null || rigid.Body != body || (body == null && rigid.Owner != Owner)) Attach(body);
        if (rigid == null) return;
        if (body == null) rigid.Synchronize();

        var matrix = Owner.WorldMatrix * rigid.FromWorld;
        if (hasShapes && IsNear(matrix, shapeMatrix))
        {
            if (appliedLayer != Owner.Layer || appliedRulesVersion != Physics.LayerRulesVersion) ApplyLayer();
            return;
        }

        RemoveShapes();
        hasShapes = true;
        shapeMatrix = matrix;
        AddShapes(new ShapeBuilder(rigid.SolverBody, matrix, Offset, fixtures));
        foreach (var fixture in fixtures)
        {
            fixture.Tag = this;
            fixture.IsSensor = IsTrigger;
            fixture.Friction = Friction;
            fixture.Restitution = Bounce;
        }
        ApplyLayer();
        rigid.NeedsMassUpdate = true;
    }

    void ApplyLayer()
    {
        appliedLayer = Owner.Layer;
        appliedRulesVersion = Physics.LayerRulesVersion;
        foreach (var fixture in fixtures) Physics.SetLayer(fixture, appliedLayer);
    }

    void Attach(Body? body)
    {
        Detach();
        rigid = body == null ? new RigidBody(Owner, null) : body.Rigid;
    }

    void Detach()
    {
        if (rigid == null) return;
        RemoveShapes();
        if (rigid.Body == null) rigid.Remove();
        else rigid.NeedsMassUpdate = true;
        rigid = null;
        hasShapes = false;
    }

    void RemoveShapes()
    {
        foreach (var fixture in fixtures)
        {
            if (fixture.Body is { World: not null } solver)
                solver.Remove(fixture);
        }
        fixtures.Clear();
    }

    /// <summary>Returns whether two matrices differ only by rounding errors.</summary>
    static bool IsNear(in Matrix3x2 a, in Matrix3x2 b) =>
        MathF.Abs(a.M11 - b.M11) + MathF.Abs(a.M12 - b.M12) + MathF.Abs(a.M21 - b.M21) + MathF.Abs(a.M22 - b.M22) < 1e-3f
        && MathF.Abs(a.M31 - b.M31) + MathF.Abs(a.M32 - b.M32) < 2e-3f;
}
