namespace Engine;

/// <summary>Lets the <see cref="Slicer"/> cut the sprite on this object, and then its pieces.</summary>
public sealed class Sliceable : Component
{
    internal static readonly List<Sliceable> All = [];

    static Sliceable() => Statics.OnReset(All.Clear);

    /// <summary>
    /// The convex outline for areas and collisions, counter-clockwise in the object's space; fitted to the sprite unless set.
    /// </summary>
    public Vector2[]? Outline { get; set; }

    /// <summary>Colour of the inside, drawn as a line along each cut; clear draws none.</summary>
    public Color CutColor { get; set; } = Color.Clear;
    public float CutWidth { get; set; } = 0.06f;

    /// <summary>Whether the object has been cut, and so is destroyed at the end of this frame.</summary>
    internal bool IsCut { get; set; }

    protected override void OnEnable() => All.Add(this);
    protected override void OnDisable() => All.Remove(this);
}
