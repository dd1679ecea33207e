using master;

namespace PimbrelJump;

/// <summary>The surface that makes the hero jump as soon as a finger touches it.</summary>
public sealed class EventTriggerExample : Component
{
    // Ignores taps while a popup is open, as popups don't cover the letterbox bars beside the game.
    public void OnPointerClick(PointerEvent data)
    {
        if (PopupRoot.Top == null) PimbrelMain.Instance?.ClickToJump();
    }

    protected override void OnCreate() => Owner.AddEventTriggerListener(EventTriggerType.PointerDown, OnPointerClick);
}
