/// <summary>A button in the game world, pressed by touching the object's collider. Nothing in the game uses this.</summary>
public sealed class ColliderButton : Component, IPointerDown
{
    public Action? OnClick;

    void IPointerDown.PointerDown(in PointerEvent e) => OnClick?.Invoke();
}
