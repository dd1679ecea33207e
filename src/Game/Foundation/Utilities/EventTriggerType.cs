namespace master;

/// <summary>The pointer events of a <see cref="PointerArea"/> by name.</summary>
public enum EventTriggerType { PointerDown, PointerUp, PointerClick, BeginDrag, Drag, EndDrag }
