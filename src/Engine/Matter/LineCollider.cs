namespace Engine;

/// <summary>A line with a width and round ends, such as one that the player has drawn.</summary>
public sealed class LineCollider : Collider
{
    public Vector2[] Points { get; set { field = value; Reshape(); } } = [];
    public float Width { get; set { field = value; Reshape(); } } = 0.2f;

    private protected override void AddShapes(in ShapeBuilder builder)
    {
        for (var i = 0; i < Points.Length; i++)
        {
            builder.Circle(Width / 2, Points[i]);
            if (i == 0) continue;
            var from = Points[i - 1];
            var to = Points[i];
            if (from == to) continue;
            var side = Vector2.Normalize(new Vector2(from.Y - to.Y, to.X - from.X)) * (Width / 2);
            builder.Polygon([from + side, from - side, to - side, to + side]);
        }
    }
}
