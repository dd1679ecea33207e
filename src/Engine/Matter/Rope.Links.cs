using System.Runtime.InteropServices;

namespace Engine;

public sealed partial class Rope
{
    readonly List<Body> links = [];
    readonly List<Vector2> points = [];
    readonly Ribbon ribbon = new();
    SceneObject? chain;
    Hinge? loadHinge;
    Tether? tether;
    float linkLength;

    protected override void OnCreate()
    {
        var holder = Owner.FindAbove<Body>() ?? Owner.Add(new Body { Kind = BodyKind.Kinematic });
        var top = Owner.ToWorld(Top);
        var end = Load?.Owner.ToWorld(LoadAnchor) ?? top - new Vector2(0, Length);
        Length = MathF.Max(Length, Vector2.Distance(top, end));
        linkLength = Length / LinkCount;
        // The links' parent is a sibling of this object, not a child, or they would swing with the object as one piece.
        chain = SceneObject.Build(Owner.Name + " links", Owner.Parent, c =>
        {
            var start = top;
            for (var i = 1; i <= LinkCount; i++)
            {
                var next = SaggingPoint(top, end, (float)i / LinkCount);
                links.Add(CreateLink(c, start, next, links.Count == 0 ? holder : links[^1]));
                start = next;
            }
        });
        if (Load == null) return;
        loadHinge = Load.Owner.Add(new Hinge { Other = links[^1], Anchor = LoadAnchor });
        // Light links alone would be torn apart by a heavy load.
        tether = Load.Owner.Add(new Tether
        {
            Other = holder,
            OtherAnchor = holder.Owner.FromWorld(top),
            Anchor = LoadAnchor,
            Length = Length,
        });
    }

    /// <summary>Returns a point of a sagging rope, which is longer than the distance between its ends.</summary>
    Vector2 SaggingPoint(Vector2 top, Vector2 end, float t)
    {
        var delta = end - top;
        var sag = MathF.Sqrt(MathF.Max(0, Length * Length - delta.LengthSquared())) / 2;
        var side = delta == Vector2.Zero ? -Vector2.UnitY : Vector2.Normalize(new Vector2(-delta.Y, delta.X));
        if (side.Y > 0) side = -side;
        return top + delta * t + side * (sag * (1 - MathF.Abs(2 * t - 1)));
    }

    Body CreateLink(SceneObject parent, Vector2 from, Vector2 to, Body previous) => SceneObject.Build("link", parent, o =>
    {
        o.Layer = Owner.Layer;
        o.Position = (from + to) / 2;
        o.Rotation = Angles.Of(from - to) - 90;
        o.Add(new Body { Kind = Kind, Mass = LinkMass, Inertia = LinkMass * linkLength * linkLength, Drag = 0.2f, SpinDrag = 1 });
        if (LinkRadius > 0) o.Add(new CircleCollider { Radius = LinkRadius });
        o.Add(new Hinge { Other = previous, Anchor = new Vector2(0, linkLength / 2) });
    }).Get<Body>();

    protected override void OnEnable() => chain?.ActiveSelf = true;
    protected override void OnDisable() => chain?.ActiveSelf = false;

    protected override void OnDestroy()
    {
        DropLoad();
        chain?.Destroy();
    }

    public override Box LocalBounds
    {
        get
        {
            var bounds = Box.Around(Top, Vector2.Zero);
            foreach (var link in links) bounds = bounds.Join(Box.Around(Owner.FromWorld(link.Owner.Position), Vector2.Zero));
            return bounds.Grow(Width + linkLength);
        }
    }

    public override void Draw(Painter painter)
    {
        if (!Matrix3x2.Invert(Owner.RenderMatrix, out var inverse)) return;
        var matrix = painter.Matrix;
        painter.Matrix = inverse * matrix;
        points.Clear();
        points.Add(Vector2.Transform(Top, Owner.RenderMatrix));
        foreach (var link in links)
        {
            var linkMatrix = link.Owner.RenderMatrix;
            if (!link.Get<Hinge>().IsOn)
            {
                DrawPart(painter);
                points.Add(Vector2.Transform(new Vector2(0, linkLength / 2), linkMatrix));
            }
            points.Add(Vector2.Transform(new Vector2(0, -linkLength / 2), linkMatrix));
        }
        DrawPart(painter);
        painter.Matrix = matrix;
    }

    void DrawPart(Painter painter)
    {
        var part = CollectionsMarshal.AsSpan(points);
        if (Sprite == null)
        {
            if (EdgeColor.A > 0) painter.Line(part, 1.7f * Width, EdgeColor);
            painter.Line(part, Width, Tint);
        }
        else ribbon.Draw(painter, part, closed: false, Width, Width, Sprite, Width * Sprite.Size.X / Sprite.Size.Y, 0, Tint);
        points.Clear();
    }
}
