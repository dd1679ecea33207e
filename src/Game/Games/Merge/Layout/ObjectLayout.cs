namespace MergeBoard;

/// <summary>Layouts of the objects in the jar other than fruits.</summary>
static class ObjectLayout
{
    const float BoxSize = 0.88f, IceSize = 1.38f;

    public static void Register()
    {
        Add(ObjectIds.Box, o => Box(o, ObjectIds.Box, "box", 1, isStatic: true).Add<BoxCollider>(c => c.Size = new Vector2(BoxSize)));
        Add(ObjectIds.RoundBox, o => Box(o, ObjectIds.RoundBox, "box-round", 1, isStatic: false).Add<CircleCollider>(c => c.Radius = BoxSize / 2));
        Add(ObjectIds.Rock, Rock);
        Add(ObjectIds.Ice, Ice);
        Add(ObjectIds.Cup, Cup);
        Add(ObjectIds.Beetle, o => Bug(o, ObjectIds.Beetle, "bug-beetle"));
        Add(ObjectIds.Bee, o => Bug(o, ObjectIds.Bee, "bug-bee"));
        Add(ObjectIds.Chain, ChainLayout.Build);
        Add(ObjectIds.TinBox, TinBox);
    }

    static void Add(int id, Action<SceneObject> build) => Templates.Register($"Merge/Object{id}", o =>
    {
        o.Layer = JarWorld.ObjectLayer;
        build(o);
    });

    static SceneObject Box(SceneObject o, int id, string sprite, int health, bool isStatic)
    {
        o.Solid(0.7f, isStatic);
        o.At("Picture").AddSprite(sprite, Depth.Objects);
        o.Add<BoxItem>(b => (b.id, b.healthPoint, b.isStatic) = (id, health, isStatic));
        return o;
    }

    static void TinBox(SceneObject o)
    {
        Box(o, ObjectIds.TinBox, "box-layered-cracked", 2, isStatic: true).Add<BoxCollider>(c => c.Size = new Vector2(BoxSize));
        var cover = o.At("Cover");
        cover.AddSprite("box-layered-cover", Depth.Objects, 1);
        o.Get<BoxItem>()!.cover = cover;
    }

    static void Rock(SceneObject o)
    {
        // Not on the object layer, as a dragged fruit may be dropped onto a rock.
        o.Layer = 0;
        o.Solid(0.9f, isStatic: false);
        o.Add<CircleCollider>(c => c.Radius = 0.43f);
        var renderer = o.At("Picture").AddSprite("rock", Depth.Objects);
        o.Add<Rock>(r => (r.id, r.healthPoint, r.picture) = (ObjectIds.Rock, 1, renderer));
    }

    static void Ice(SceneObject o)
    {
        o.Solid(1.3f, isStatic: false);
        o.Add<BoxCollider>(c => (c.Size, c.Friction) = (new Vector2(IceSize), 0.1f));
        o.AddSprite("ice", Depth.Shells);
        o.Add<Ice>(i => (i.id, i.healthPoint) = (ObjectIds.Ice, 1));
    }

    static void Cup(SceneObject o)
    {
        o.Solid(1, isStatic: true);
        o.Add<BoxCollider>(c => c.Size = new Vector2(BoxSize));
        o.AddSprite("cup-back", Depth.Objects);
        var shape = o.At("Shape", 0, -14 / JarWorld.PixelsPerUnit).AddSprite("cup", Depth.Objects, 1);
        shape.Tint = Color.White.WithAlpha(0.85f);
        o.At("Front").AddSprite("cup-front", Depth.Objects, 3);
        o.Add<Cup>(c => (c.id, c.healthPoint, c.isStatic, c.fruitSprite) = (ObjectIds.Cup, 1, true, shape));
    }

    static void Bug(SceneObject o, int id, string figure)
    {
        o.Solid(0.5f, isStatic: true);
        o.Add<CircleCollider>(c => c.Radius = 0.38f);
        o.At("Figure").AddFigure(figure, Depth.Objects, "idle");
        o.Add<BugItems>(b => (b.id, b.healthPoint, b.isStatic) = (id, 2, true));
    }

    public static Body Solid(this SceneObject o, float mass, bool isStatic)
    {
        var feel = MergeBalance.Current.feel;
        return o.Add<Body>(b => (b.Mass, b.GravityScale, b.Drag, b.SpinDrag, b.Kind) = (mass, feel.gravity, feel.drag, feel.spinDrag, isStatic ? BodyKind.Static : BodyKind.Dynamic));
    }
}
