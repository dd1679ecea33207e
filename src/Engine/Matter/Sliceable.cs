namespace Engine;

/// <summary>Lets the <see cref="Slicer"/> cut the picture on this object, and then its pieces.</summary>
public sealed class Sliceable : Component
{
    internal static readonly List<Sliceable> All = [];

    static Sliceable() => Statics.OnReset(All.Clear);

    /// <summary>What counts for areas and collisions, without dents, counter-clockwise, in the object's space; fitted to the picture unless set.</summary>
    public Vector2[]? Outline { get; set; }

    /// <summary>The inside, seen as a line along each cut; clear shows none.</summary>
    public Color CutColor { get; set; } = Color.Clear;
    public float CutWidth { get; set; } = 0.06f;

    /// <summary>It is cut and ends with this frame.</summary>
    internal bool IsCut { get; set; }

    protected override void OnEnable() => All.Add(this);
    protected override void OnDisable() => All.Remove(this);
}
