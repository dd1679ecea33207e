using master;

namespace PimbrelJump;

/// <summary>The surface that makes the hero jump as soon as a finger touches it.</summary>
public sealed class EventTriggerExample : Component
{
    public void OnPointerClick(PointerEvent data) => PimbrelMain.Instance.OrNull()?.ClickToJump();

    protected override void OnCreate() => Owner.AddEventTriggerListener(EventTriggerType.PointerDown, OnPointerClick);
}
