namespace Engine;

/// <summary>
/// A finger or the mouse, at one moment. Screen places are pixels from the lower left corner. World is the place in the
/// space of the pressed object (reference pixels on a canvas, units in the world), and Delta the way there since the last event.
/// </summary>
public readonly record struct PointerEvent(int Id, Vector2 Screen, Vector2 World, Vector2 Delta, SceneObject? Pressed);

/// <summary>Implemented by components that want the pointer events of their object or of what lies below it.</summary>
public interface IPointerDown { void PointerDown(in PointerEvent e); }

/// <summary>Also hears the click that fetches the game's window back, which presses nothing else.</summary>
public interface IAwaitsReturn : IPointerDown;

public interface IPointerUp { void PointerUp(in PointerEvent e); }

/// <summary>Down and up on the same object without a drag between.</summary>
public interface IPointerClick { void PointerClick(in PointerEvent e); }

/// <summary>Lets a component leave some drags to others above it.</summary>
interface IDragChoice { bool Follows(Vector2 way); }

/// <summary>A finger that moves far enough after it went down. What it pressed before is let go when a drag on another object begins.</summary>
public interface IDrag
{
    void DragBegin(in PointerEvent e);
    void Drag(in PointerEvent e);
    void DragEnd(in PointerEvent e);
}
