namespace Engine;

/// <summary>An object that was cut, and its two pieces.</summary>
public readonly record struct SliceRecord(SceneObject Cut, SceneObject First, SceneObject Second, float FirstArea, float SecondArea);

/// <summary>
/// Cuts every <see cref="Sliceable"/> sprite that a line meets into two pieces: the first to the left of the line's direction,
/// the second to its right. They become the last children of the same parent, and can be cut again;
/// the cut object is destroyed at the end of the frame.
/// If the object had a <see cref="Body"/>, the pieces have one of the same kind with its motion; otherwise they have a static one,
/// which can be made dynamic.
/// </summary>
public static class Slicer
{
    /// <summary>Smallest piece, as a fraction of the whole; a cut that would leave a smaller one is ignored.</summary>
    const float MinFraction = 0.002f;

    /// <summary>Thickness up to which something beside the cut counts as a splinter and is removed, in widths of the cut.</summary>
    const float SplinterThickness = 3;

    static Slicer() => Statics.OnReset(ResetAreas);

    /// <summary>Area of the first piece of the latest cut, in square units; 0 before the first cut.</summary>
    public static float FirstArea { get; private set; }

    /// <summary>Area of the second piece of the latest cut, in square units; 0 before the first cut.</summary>
    public static float SecondArea { get; private set; }

    public static void ResetAreas()
    {
        FirstArea = 0;
        SecondArea = 0;
    }

    /// <summary>
    /// Cuts from one world point to another, optionally only an object and its descendants; returns how many objects were cut.
    /// </summary>
    public static int Cut(Vector2 from, Vector2 to, SceneObject? within = null, List<SliceRecord>? cuts = null)
    {
        var count = 0;
        foreach (var target in Sliceable.All.ToArray())
        {
            if (target.IsCut || !target.IsLive || (within != null && !target.Owner.IsWithin(within))) continue;
            if (Cut(target, from, to) is not { } cut) continue;
            count++;
            cuts?.Add(cut);
        }
        return count;
    }

    static SliceRecord? Cut(Sliceable target, Vector2 worldFrom, Vector2 worldTo)
    {
        var item = target.Owner;
        if (ShapeOf(item) is not { Sprite: not null } shape) return null;
        var outline = target.Outline ?? OutlineOf(item.Get<SpriteRenderer>());
        var from = item.FromWorld(worldFrom);
        var to = item.FromWorld(worldTo);
        if (!Crosses(outline, from, to)) return null;

        // In a mirrored object, left and right are swapped.
        var scale = item.WorldScale.X * item.WorldScale.Y;
        if (scale < 0) (from, to) = (to, from);
        var first = Clipping.LeftOf(outline, from, to);
        var second = Clipping.LeftOf(outline, to, from);
        var firstArea = AreaOf(first);
        var secondArea = AreaOf(second);
        if (MathF.Min(firstArea, secondArea) <= MinFraction * (firstArea + secondArea)) return null;

        target.IsCut = true;
        item.Destroy();
        FirstArea = firstArea * MathF.Abs(scale);
        SecondArea = secondArea * MathF.Abs(scale);
        var fraction = firstArea / (firstArea + secondArea);
        var firstPiece = CreatePiece(target, shape, first, from, to, fraction);
        var secondPiece = CreatePiece(target, shape, second, to, from, 1 - fraction);
        return new SliceRecord(item, firstPiece, secondPiece, FirstArea, SecondArea);
    }

    static SceneObject CreatePiece(Sliceable source, PieceShape shape, Vector2[] outline, Vector2 from, Vector2 to, float fraction)
    {
        var item = source.Owner;
        var centroid = Outlines.Centroid(outline);
        var localOutline = Array.ConvertAll(outline, p => p - centroid);
        var renderer = item.Get<Renderer>();
        return SceneObject.Build(item.Name, item.Parent, piece =>
        {
            piece.Tag = item.Tag;
            piece.Layer = item.Layer;
            piece.LocalScale = item.LocalScale;
            piece.LocalRotation = item.LocalRotation;
            piece.Position = item.ToWorld(centroid);
            piece.Add(new PieceRenderer
            {
                Shape = shape.LeftOf(from, to).WithoutSplinters(from, to, SplinterThickness * source.CutWidth).RelativeTo(centroid),
                SortingLayer = renderer.SortingLayer,
                SortingOrder = renderer.SortingOrder,
                Tint = renderer.Tint,
                Grey = renderer.Grey,
                CutColor = source.CutColor,
                CutWidth = source.CutWidth,
            });
            piece.Add(new Sliceable { Outline = localOutline, CutColor = source.CutColor, CutWidth = source.CutWidth });
            AddBody(piece, item, localOutline, fraction);
        });
    }

    static void AddBody(SceneObject piece, SceneObject source, Vector2[] outline, float fraction)
    {
        var body = source.GetOrNull<Body>();
        var collider = source.GetOrNull<Collider>();
        piece.Add<Body>(b =>
        {
            b.Kind = body?.Kind ?? BodyKind.Static;
            if (body == null) return;
            var offset = piece.Position - source.Position;
            b.Mass = body.Mass * fraction;
            b.GravityScale = body.GravityScale;
            b.Drag = body.Drag;
            b.SpinDrag = body.SpinDrag;
            b.Velocity = body.Velocity + new Vector2(-offset.Y, offset.X) * (body.Spin * MathF.PI / 180);
            b.Spin = body.Spin;
        });
        piece.Add<PolygonCollider>(c =>
        {
            c.Corners = outline;
            if (collider == null) return;
            c.IsTrigger = collider.IsTrigger;
            c.Friction = collider.Friction;
            c.Bounce = collider.Bounce;
        });
    }

    static PieceShape? ShapeOf(SceneObject item) =>
        item.GetOrNull<PieceRenderer>()?.Shape
            ?? (item.GetOrNull<SpriteRenderer>() is { Sprite: not null } renderer ? PieceShape.Of(renderer) : null);

    static Vector2[] OutlineOf(SpriteRenderer renderer)
    {
        var area = renderer.LocalBounds;
        var outline = Array.ConvertAll(renderer.Sprite!.Outline, corner =>
        {
            var x = renderer.FlipX ? 1 - corner.X : corner.X;
            var y = renderer.FlipY ? 1 - corner.Y : corner.Y;
            return new Vector2(area.X + x * area.Width, area.Y + y * area.Height);
        });
        // Corners run counter-clockwise, but a single flip reverses their direction.
        if (renderer.FlipX != renderer.FlipY) Array.Reverse(outline);
        return outline;
    }

    /// <summary>Returns whether the line reaches into the outline; it then cuts all the way through.</summary>
    static bool Crosses(Vector2[] outline, Vector2 from, Vector2 to)
    {
        var enter = 0f;
        var leave = 1f;
        for (var i = 0; i < outline.Length; i++)
        {
            var a = outline[i];
            var b = outline[(i + 1) % outline.Length];
            var start = Outlines.Cross(b - a, from - a);
            var end = Outlines.Cross(b - a, to - a);
            if (start < 0 && end < 0) return false;
            if (start < 0) enter = MathF.Max(enter, start / (start - end));
            else if (end < 0) leave = MathF.Min(leave, start / (start - end));
        }
        return enter < leave;
    }

    static float AreaOf(Vector2[] outline) => outline.Length < 3 ? 0 : Outlines.Area(outline);
}
