namespace Engine;

public sealed partial class Button
{
    void IPointerDown.PointerDown(in PointerEvent e) { }
    void IPointerUp.PointerUp(in PointerEvent e) { }

    void IPointerClick.PointerClick(in PointerEvent e)
    {
        if (Interactable && IsLive) Clicked?.Invoke();
    }
}
