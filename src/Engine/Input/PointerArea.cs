namespace Engine;

/// <summary>Exposes the pointer events of its object, a UI graphic or a collider in the world, as callbacks.</summary>
public sealed class PointerArea : Component, IPointerDown, IPointerUp, IPointerClick, IDrag
{
    public Action<PointerEvent>? Pressed { get; set; }
    public Action<PointerEvent>? Released { get; set; }
    public Action<PointerEvent>? Clicked { get; set; }
    public Action<PointerEvent>? DragBegan { get; set; }
    public Action<PointerEvent>? Dragged { get; set; }
    public Action<PointerEvent>? DragEnded { get; set; }

    void IPointerDown.PointerDown(in PointerEvent e) => Pressed?.Invoke(e);
    void IPointerUp.PointerUp(in PointerEvent e) => Released?.Invoke(e);
    void IPointerClick.PointerClick(in PointerEvent e) => Clicked?.Invoke(e);
    void IDrag.DragBegin(in PointerEvent e) => DragBegan?.Invoke(e);
    void IDrag.Drag(in PointerEvent e) => Dragged?.Invoke(e);
    void IDrag.DragEnd(in PointerEvent e) => DragEnded?.Invoke(e);
}
