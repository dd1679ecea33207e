namespace master;

/// <summary>Small operations on lists, objects and layout rectangles.</summary>
public static class MasterExtention
{
    public static void Swap<T>(this IList<T> _swapData, int _firstIndex, int _secondIndex) =>
        (_swapData[_firstIndex], _swapData[_secondIndex]) = (_swapData[_secondIndex], _swapData[_firstIndex]);

    /// <summary>Shuffles a range: swaps each element but the last with a random one from the range.</summary>
    public static void Shuffle<T>(this IList<T>? iList, int startIndex = 0, int endIndex = -1)
    {
        if (iList == null || iList.Count == 0) return;
        if (endIndex < startIndex || endIndex >= iList.Count) endIndex = iList.Count - 1;
        for (var i = startIndex; i < endIndex; i++) iList.Swap(i, Dice.Shared.Next(startIndex, endIndex + 1));
    }

    public static T? CloneDeep<T>(this T source) => source == null ? default : Json.Read<T>(Json.Write(source));

    public static void CopyRectTransform(this UiRect rect, UiRect from)
    {
        rect.AnchorMin = from.AnchorMin;
        rect.AnchorMax = from.AnchorMax;
        rect.AnchoredPosition = from.AnchoredPosition;
        rect.SizeDelta = from.SizeDelta;
        rect.Pivot = from.Pivot;
    }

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
