/// <summary>A button in the world: a finger on the object's collider presses it. Nothing in the game uses this.</summary>
public class ColliderButton : Component, IPointerDown
{
    public Action? OnClick;

    void IPointerDown.PointerDown(in PointerEvent e) => OnClick?.Invoke();
}
