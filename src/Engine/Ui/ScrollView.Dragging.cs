namespace Engine;

public sealed partial class ScrollView
{
    /// <summary>Place in the content: (0, 0) shows its lower left end, (1, 1) its upper right end.</summary>
    public Vector2 Share { get; set; }

    void IPointerDown.PointerDown(in PointerEvent e) { }
    void IDrag.DragBegin(in PointerEvent e) { }
    void IDrag.Drag(in PointerEvent e) { }
    void IDrag.DragEnd(in PointerEvent e) { }
}
