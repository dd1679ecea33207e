using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>Simulates a few bodies in a temporary world, so that the solver's code is already compiled when a game needs it.</summary>
static class SolverWarmUp
{
    public static void Run()
    {
        var world = new World();
        Add(world, BodyType.Static, new PolygonShape(PolygonTools.CreateRectangle(1, 1), 1));
        Add(world, BodyType.Dynamic, new CircleShape(1, 1));
        Add(world, BodyType.Dynamic, new PolygonShape(PolygonTools.CreateRectangle(1, 1), 1));
        world.Step(Time.FixedStep);
        world.Step(Time.FixedStep);
    }

    static void Add(World world, BodyType type, Shape shape) => world.CreateBody(default, 0, type).CreateFixture(shape);
}
