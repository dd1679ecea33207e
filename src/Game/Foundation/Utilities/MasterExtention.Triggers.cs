namespace master;

public static partial class MasterExtention
{
    public static void AddEventTriggerListener(this PointerArea trigger, EventTriggerType eventType, Action<PointerEvent> callback) =>
        Change(trigger, eventType, handlers => handlers + callback);

    public static void AddEventTriggerListener(this SceneObject transform, EventTriggerType eventType, Action<PointerEvent> callback) =>
        transform.GetOrAdd<PointerArea>().AddEventTriggerListener(eventType, callback);

    public static void RemoveEventTriggerListener(this PointerArea trigger, EventTriggerType eventType, Action<PointerEvent> callback) =>
        Change(trigger, eventType, handlers => handlers - callback);

    public static void RemoveAllEventTriggerListener(this PointerArea trigger, EventTriggerType eventType) =>
        Change(trigger, eventType, static _ => null);

    static void Change(PointerArea trigger, EventTriggerType eventType, Func<Action<PointerEvent>?, Action<PointerEvent>?> change)
    {
        switch (eventType)
        {
            case EventTriggerType.PointerDown: trigger.Pressed = change(trigger.Pressed); break;
            case EventTriggerType.PointerUp: trigger.Released = change(trigger.Released); break;
            case EventTriggerType.PointerClick: trigger.Clicked = change(trigger.Clicked); break;
            case EventTriggerType.BeginDrag: trigger.DragBegan = change(trigger.DragBegan); break;
            case EventTriggerType.Drag: trigger.Dragged = change(trigger.Dragged); break;
            case EventTriggerType.EndDrag: trigger.DragEnded = change(trigger.DragEnded); break;
        }
    }
}
