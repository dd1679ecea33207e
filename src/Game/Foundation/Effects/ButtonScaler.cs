/// <summary>Shrinks an object while it is pressed, even if the game is paused.</summary>
public sealed class ButtonScaler : Component, IPointerDown, IPointerUp
{
    const float Duration = 0.1f;

    public Vector2 startScale = Vector2.One;
    public Vector2 endScale = new(0.9f);

    public Action? eventOnPointDown, eventOnPointUp;

    // A button on the same object would shrink it a second time.
    protected override void OnEnable()
    {
        if (GetOrNull<Button>() is { } button) button.PressedScale = 1;
    }

    // A tap often hides its own button, which must have its full size when it is shown again.
    protected override void OnDisable()
    {
        Tweens.Kill(this);
        Owner.LocalScale = startScale;
    }

    void IPointerDown.PointerDown(in PointerEvent e)
    {
        ScaleTo(endScale);
        eventOnPointDown?.Invoke();
    }

    void IPointerUp.PointerUp(in PointerEvent e)
    {
        ScaleTo(startScale);
        eventOnPointUp?.Invoke();
    }

    void ScaleTo(Vector2 scale)
    {
        Tweens.Kill(this);
        Owner.ScaleTo(scale, Duration).Ease(Ease.Linear).Unscaled().Id(this);
    }
}
