/// <summary>An on-screen gamepad button, which can be polled for being pressed or held.</summary>
public sealed class TouchButton : Component, IPointerDown, IPointerUp
{
    bool buttonPressed, buttonHeld;

    public event Action<PointerEvent>? OnPressDown;
    public event Action<PointerEvent>? OnPressUp;

    void IPointerDown.PointerDown(in PointerEvent e)
    {
        buttonPressed = true;
        buttonHeld = true;
        OnPressDown?.Invoke(e);
    }

    void IPointerUp.PointerUp(in PointerEvent e)
    {
        ResetButton();
        OnPressUp?.Invoke(e);
    }

    /// <summary>Returns true once for each press, but only while the button is still held.</summary>
    public bool GetButtonDown()
    {
        var wasPressed = buttonPressed;
        buttonPressed = false;
        return wasPressed;
    }

    public bool GetButton() => buttonHeld;
    public void SetActive(bool active) => Owner.ActiveSelf = active;

    public void ResetButton()
    {
        buttonPressed = false;
        buttonHeld = false;
    }
}
