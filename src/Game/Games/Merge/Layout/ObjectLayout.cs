namespace MergeBoard;

/// <summary>What else can lie in the jar, by the ids under which levels name it.</summary>
static class ObjectLayout
{
    const float BoxSize = 0.88f, IceSize = 1.38f;

    public static void Register()
    {
        Add(1, o => Box(o, 1, "box", 1, staysPut: true).Add<BoxCollider>(c => c.Size = new Vector2(BoxSize)));
        Add(2, o => Box(o, 2, "box-round", 1, staysPut: false).Add<CircleCollider>(c => c.Radius = BoxSize / 2));
        Add(3, Rock);
        Add(4, Ice);
        Add(5, Cup);
        Add(6, o => Bug(o, 6, "bug-beetle"));
        Add(7, o => Bug(o, 7, "bug-bee"));
        Add(8, ChainLayout.Build);
        Add(9, TinBox);
    }

    static void Add(int id, Action<SceneObject> build) => Templates.Register($"Merge/Object{id}", o =>
    {
        o.Layer = Placing.ObjectLayer;
        build(o);
    });

    static SceneObject Box(SceneObject o, int id, string picture, int health, bool staysPut)
    {
        o.Solid(0.7f, staysPut);
        o.At("Picture").Drawn(picture, Depth.Objects);
        o.Add<BoxItem>(b => (b.id, b.healthPoint, b.staysPut) = (id, health, staysPut));
        return o;
    }

    static void TinBox(SceneObject o)
    {
        Box(o, 9, "box-layered-cracked", 2, staysPut: true).Add<BoxCollider>(c => c.Size = new Vector2(BoxSize));
        var cover = o.At("Cover");
        cover.Drawn("box-layered-cover", Depth.Objects, 1);
        o.Get<BoxItem>()!.cover = cover;
    }

    static void Rock(SceneObject o)
    {
        // A dragged fruit may be put down on it.
        o.Layer = 0;
        o.Solid(0.9f, staysPut: false);
        o.Add<CircleCollider>(c => c.Radius = 0.43f);
        var drawing = o.At("Picture").Drawn("rock", Depth.Objects);
        o.Add<Rock>(r => (r.id, r.healthPoint, r.picture) = (3, 1, drawing));
    }

    static void Ice(SceneObject o)
    {
        o.Solid(1.3f, staysPut: false);
        o.Add<BoxCollider>(c => (c.Size, c.Friction) = (new Vector2(IceSize), 0.1f));
        o.Drawn("ice", Depth.Shells);
        o.Add<Ice>(i => (i.id, i.healthPoint) = (4, 1));
    }

    static void Cup(SceneObject o)
    {
        o.Solid(1, staysPut: true);
        o.Add<BoxCollider>(c => c.Size = new Vector2(BoxSize));
        o.Drawn("cup-back", Depth.Objects);
        var shape = o.At("Wanted", 0, -14 / Placing.PixelsPerUnit).Drawn("cup", Depth.Objects, 1);
        shape.Tint = Color.White.WithAlpha(0.85f);
        o.At("Front").Drawn("cup-front", Depth.Objects, 2);
        o.Add<Cup>(c => (c.id, c.healthPoint, c.staysPut, c.fruitSprite) = (5, 1, true, shape));
    }

    static void Bug(SceneObject o, int id, string figure)
    {
        o.Solid(0.5f, staysPut: true);
        o.Add<CircleCollider>(c => c.Radius = 0.38f);
        o.At("Figure").Rigged(figure, Depth.Objects, "idle");
        o.Add<BugItems>(b => (b.id, b.healthPoint, b.staysPut) = (id, 2, true));
    }

    public static Body Solid(this SceneObject o, float mass, bool staysPut)
    {
        var feel = MergeBalance.Current.feel;
        return o.Add<Body>(b => (b.Mass, b.GravityScale, b.Drag, b.SpinDrag, b.Kind) = (mass, feel.gravity, feel.drag, feel.spinDrag, staysPut ? BodyKind.Static : BodyKind.Dynamic));
    }
}
