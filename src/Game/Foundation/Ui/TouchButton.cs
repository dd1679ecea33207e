/// <summary>A button of a game pad: it can be asked whether it went down or is held.</summary>
public class TouchButton : Component, IPointerDown, IPointerUp
{
    bool buttonPressed, buttonHeld;

    public event Action<PointerEvent>? OnPressDown;
    public event Action<PointerEvent>? OnPressUp;

    void IPointerDown.PointerDown(in PointerEvent e)
    {
        buttonPressed = buttonHeld = true;
        OnPressDown?.Invoke(e);
    }

    void IPointerUp.PointerUp(in PointerEvent e)
    {
        ResetButton();
        OnPressUp?.Invoke(e);
    }

    /// <summary>True once for each press.</summary>
    public bool GetButtonDown()
    {
        var wasPressed = buttonPressed;
        buttonPressed = false;
        return wasPressed;
    }

    public bool GetButton() => buttonHeld;
    public void SetActive(bool active) => Owner.ActiveSelf = active;
    public void ResetButton() => buttonPressed = buttonHeld = false;
}
