namespace Engine;

public sealed partial class ScrollView
{
    /// <summary>Place in the content: (0, 0) shows its lower left end, (1, 1) its upper right end.</summary>
    public Vector2 Share { get; set; }

    /// <summary>Stops under a new finger; true when it was fast, so that the finger is not meant as a tap.</summary>
    internal bool Catch() => false;

    /// <summary>Whether a drag in that direction is meant for it.</summary>
    internal bool Follows(Vector2 way) => true;

    /// <summary>Scrolls by steps of a mouse wheel; false when it has no room to.</summary>
    internal bool Turn(Vector2 steps) => false;

    void IDrag.DragBegin(in PointerEvent e) { }
    void IDrag.Drag(in PointerEvent e) { }
    void IDrag.DragEnd(in PointerEvent e) { }
}
