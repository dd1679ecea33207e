namespace Engine;

public sealed partial class Button
{
    const float PressTime = 0.1f;

    bool isDown;
    bool? isDimmed;
    double showUntil;
    float squeeze = 1;

    bool CanTap => Interactable && Group.Allows(Owner);

    void IPointerDown.PointerDown(in PointerEvent e)
    {
        if (!CanTap) return;
        isDown = true;
        showUntil = Time.RealNow + PressTime;
    }

    void IPointerUp.PointerUp(in PointerEvent e) => isDown = false;

    void IPointerClick.PointerClick(in PointerEvent e)
    {
        if (CanTap) Clicked?.Invoke();
    }

    protected override void OnEnable() => ShowState();

    protected override void OnDisable()
    {
        isDown = false;
        Owner.Squeeze = squeeze = 1;
    }

    protected override void OnFrame()
    {
        ShowState();
        var goal = isDown || Time.RealNow < showUntil ? PressedScale : 1;
        if (squeeze == goal) return;
        var step = Math.Abs(1 - PressedScale) * Time.UnscaledDelta / PressTime;
        Owner.Squeeze = squeeze += Math.Clamp(goal - squeeze, -step, step);
    }

    void ShowState()
    {
        if (isDimmed == !Interactable) return;
        isDimmed = !Interactable;
        Color? tint = Interactable ? null : DisabledTint;
        foreach (var image in Owner.GetAllBelow<Image>(withInactive: true)) image.DisabledTint = tint;
        foreach (var label in Owner.GetAllBelow<Label>(withInactive: true)) label.DisabledTint = tint;
    }
}
