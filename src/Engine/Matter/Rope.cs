namespace Engine;

/// <summary>
/// A rope that hangs from this object, which may be moved and turned, and may hold a body. It is drawn as one line.
/// Its links are bodies of their own; its length stays the same under any load.
/// </summary>
public sealed partial class Rope : Renderer
{
    /// <summary>Where it hangs, on this object.</summary>
    public Vector2 Top { get; set; }

    /// <summary>At least as long as the way to its load.</summary>
    public float Length { get; set; } = 3;
    public int LinkCount { get; set; } = 12;
    public float LinkMass { get; set; } = 0.05f;

    /// <summary>Links with a radius touch other things.</summary>
    public float LinkRadius { get; set; }

    /// <summary>What hangs at its end, and the point on it; without one the end swings free.</summary>
    public Body? Load { get; set; }
    public Vector2 LoadAnchor { get; set; }

    public float Width { get; set; } = 0.1f;

    /// <summary>Drawn around the rope when it has no picture.</summary>
    public Color EdgeColor { get; set; } = Color.Clear;

    /// <summary>Repeated along the rope when set; it lies on its side.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>From the top to the end; they are there as soon as the rope is.</summary>
    public IReadOnlyList<Body> Links => links;

    /// <summary>Static links stand still, dynamic ones swing.</summary>
    public BodyKind Kind
    {
        get;
        set
        {
            field = value;
            foreach (var link in links) link.Kind = value;
        }
    } = BodyKind.Dynamic;

    /// <summary>Lets the load fall; the rope goes on swinging.</summary>
    public void LetGo()
    {
        loadHinge?.IsOn = false;
        tether?.IsOn = false;
    }

    /// <summary>Cuts it above the link that is nearest to a world point.</summary>
    public void Cut(Vector2 at)
    {
        links.MinBy(link => Vector2.DistanceSquared(link.Owner.Position, at))?.Get<Hinge>()!.IsOn = false;
        tether?.IsOn = false;
    }
}
