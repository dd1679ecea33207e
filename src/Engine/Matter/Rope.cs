namespace Engine;

/// <summary>
/// A rope that hangs from this object, which can be moved and rotated, and can carry a body. It is drawn as one line.
/// Each link is a body; the rope's length stays the same under any load.
/// </summary>
public sealed partial class Rope : Renderer
{
    /// <summary>The point on this object from which the rope hangs.</summary>
    public Vector2 Top { get; set; }

    /// <summary>Length of the rope; raised to the distance to its load if that is longer.</summary>
    public float Length { get; set; } = 3;
    public int LinkCount { get; set; } = 12;
    public float LinkMass { get; set; } = 0.05f;

    /// <summary>Radius with which each link collides with other objects; 0 for links that touch nothing.</summary>
    public float LinkRadius { get; set; }

    /// <summary>The body at the rope's end, and the point at which it is attached; without a body, the end swings freely.</summary>
    public Body? Load { get; set; }
    public Vector2 LoadAnchor { get; set; }

    public float Width { get; set; } = 0.1f;

    /// <summary>Outline colour of a rope without a sprite.</summary>
    public Color EdgeColor { get; set; } = Color.Clear;

    /// <summary>A horizontal piece of rope, repeated along the rope; null draws a plain line.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>The links from top to end; they exist as soon as the rope does.</summary>
    public IReadOnlyList<Body> Links => links;

    /// <summary>Kind of all links: dynamic ones swing, static ones don't move.</summary>
    public BodyKind Kind
    {
        get;
        set
        {
            field = value;
            foreach (var link in links) link.Kind = value;
        }
    } = BodyKind.Dynamic;

    /// <summary>Drops the load; the rope keeps swinging.</summary>
    public void DropLoad()
    {
        loadHinge?.IsOn = false;
        tether?.IsOn = false;
    }

    /// <summary>Cuts the rope above the link that is nearest to a world point.</summary>
    public void Cut(Vector2 point)
    {
        links.MinBy(link => Vector2.DistanceSquared(link.Owner.Position, point))?.Get<Hinge>().IsOn = false;
        tether?.IsOn = false;
    }
}
