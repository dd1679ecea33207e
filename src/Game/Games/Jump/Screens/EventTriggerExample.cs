using master;

namespace PimbrelJump;

/// <summary>The surface that makes the hero jump as soon as a finger touches it.</summary>
public sealed class EventTriggerExample : Component
{
    // A popup covers the game, but not the letterbox bars beside it.
    public void OnPointerClick(PointerEvent data)
    {
        if (PopupRoot.Top == null) PimbrelMain.Instance.OrNull()?.ClickToJump();
    }

    protected override void OnCreate() => Owner.AddEventTriggerListener(EventTriggerType.PointerDown, OnPointerClick);
}
