namespace Engine;

public sealed partial class Slider
{
    void Show() { }
    void IPointerDown.PointerDown(in PointerEvent e) { }
    void IDrag.DragBegin(in PointerEvent e) { }
    void IDrag.Drag(in PointerEvent e) { }
    void IDrag.DragEnd(in PointerEvent e) { }
}
