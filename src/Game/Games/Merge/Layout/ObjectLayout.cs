using Games;
using Merge;

namespace MergeBoard;

/// <summary>Layouts of the objects in the jar other than fruits.</summary>
static class ObjectLayout
{
    const float BoxSize = 0.88f, BoxMass = 0.7f, IceSize = 1.38f;

    public static void Register()
    {
        Add(ObjectIds.Box, Box);
        Add(ObjectIds.RoundBox, RoundBox);
        Add(ObjectIds.Rock, Rock);
        Add(ObjectIds.Ice, Ice);
        Add(ObjectIds.Cup, Cup);
        Add(ObjectIds.Beetle, o => Bug(o, ObjectIds.Beetle, "bug-beetle"));
        Add(ObjectIds.Bee, o => Bug(o, ObjectIds.Bee, "bug-bee"));
        Add(ObjectIds.Chain, ChainLayout.Build);
        Add(ObjectIds.TinBox, TinBox);
    }

    /// <summary>Returns the path of an object's template.</summary>
    public static string PathOf(int id) => $"Merge/Object{id}";

    static void Add(int id, Action<SceneObject> build) => Templates.Register(PathOf(id), o =>
    {
        o.Layer = JarWorld.ObjectLayer;
        build(o);
    });

    static void Box(SceneObject o)
    {
        o.Solid(BoxMass, isStatic: true);
        o.Add(new BoxCollider { Size = new Vector2(BoxSize) });
        o.At("Picture").AddSprite("box", Depth.Objects);
        o.Add(new BoxItem { id = ObjectIds.Box, healthPoint = 1, isStatic = true });
    }

    static void RoundBox(SceneObject o)
    {
        o.Solid(BoxMass, isStatic: false);
        o.Add(new CircleCollider { Radius = BoxSize / 2 });
        o.At("Picture").AddSprite("box-round", Depth.Objects);
        o.Add(new BoxItem { id = ObjectIds.RoundBox, healthPoint = 1 });
    }

    static void TinBox(SceneObject o)
    {
        o.Solid(BoxMass, isStatic: true);
        o.Add(new BoxCollider { Size = new Vector2(BoxSize) });
        o.At("Picture").AddSprite("box-layered-cracked", Depth.Objects);
        var cover = o.At("Cover");
        cover.AddSprite("box-layered-cover", Depth.Objects, 1);
        o.Add(new BoxItem { id = ObjectIds.TinBox, healthPoint = 2, isStatic = true, cover = cover });
    }

    static void Rock(SceneObject o)
    {
        // Not on the object layer, as a dragged fruit may be dropped onto a rock.
        o.Layer = 0;
        o.Solid(0.9f, isStatic: false);
        o.Add(new CircleCollider { Radius = 0.43f });
        var renderer = o.At("Picture").AddSprite("rock", Depth.Objects);
        o.Add(new Rock { id = ObjectIds.Rock, healthPoint = 1, picture = renderer });
    }

    static void Ice(SceneObject o)
    {
        o.Solid(1.3f, isStatic: false);
        o.Add(new BoxCollider { Size = new Vector2(IceSize), Friction = 0.1f });
        o.AddSprite("ice", Depth.Shells);
        o.Add(new Ice { id = ObjectIds.Ice, healthPoint = 1 });
    }

    static void Cup(SceneObject o)
    {
        o.Solid(1, isStatic: true);
        o.Add(new BoxCollider { Size = new Vector2(BoxSize) });
        o.AddSprite("cup-back", Depth.Objects);
        var shape = o.At("Shape", 0, -14 / JarWorld.PixelsPerUnit).AddSprite("cup", Depth.Objects, 1);
        shape.Tint = Color.White.WithAlpha(0.85f);
        o.At("Front").AddSprite("cup-front", Depth.Objects, 3);
        o.Add(new Cup { id = ObjectIds.Cup, healthPoint = 1, isStatic = true, fruitSprite = shape });
    }

    static void Bug(SceneObject o, int id, string figure)
    {
        o.Solid(0.5f, isStatic: true);
        o.Add(new CircleCollider { Radius = 0.38f });
        o.At("Figure").AddFigure(figure, Depth.Objects, "idle");
        o.Add(new BugItems { id = id, healthPoint = 2, isStatic = true });
    }

    static void Solid(this SceneObject o, float mass, bool isStatic)
    {
        var feel = MergeBalance.Current.feel;
        o.Add(new Body
        {
            Mass = mass,
            GravityScale = feel.gravity,
            Drag = feel.drag,
            SpinDrag = feel.spinDrag,
            Kind = isStatic ? BodyKind.Static : BodyKind.Dynamic,
        });
    }
}
