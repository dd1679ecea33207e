namespace Engine;

/// <summary>
/// A finger or the mouse at one moment. Screen is in pixels from the lower left corner. World is in reference pixels
/// if a canvas was pressed, otherwise in units; Delta is its change since the last event.
/// </summary>
public readonly record struct PointerEvent(int Id, Vector2 Screen, Vector2 World, Vector2 Delta, SceneObject? Pressed);

/// <summary>Receives presses. Components get the pointer events of their object and its descendants.</summary>
public interface IPointerDown { void PointerDown(in PointerEvent e); }

/// <summary>Also receives the click that reactivates the game's window, which presses nothing else.</summary>
public interface IAcceptsFirstClick : IPointerDown;

/// <summary>Receives the end of a press, wherever the finger is by then.</summary>
public interface IPointerUp { void PointerUp(in PointerEvent e); }

/// <summary>Receives a click: a press and its release on the same object, without a drag in between.</summary>
public interface IPointerClick { void PointerClick(in PointerEvent e); }

/// <summary>Lets a component leave drags in some directions to its ancestors.</summary>
interface IDragChoice { bool Accepts(Vector2 direction); }

/// <summary>Receives a drag once the finger has moved far enough. If another object was pressed, that is released first.</summary>
public interface IDrag
{
    void DragBegin(in PointerEvent e);
    void Drag(in PointerEvent e);
    void DragEnd(in PointerEvent e);
}
