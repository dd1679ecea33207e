/// <summary>Reports the movement of the finger that pressed it, in screen pixels since the last frame.</summary>
public sealed class TouchPad : Component, IPointerDown, IPointerUp
{
    const float MinMovement = 1e-5f;

    public TouchButton[] touchButtons = [];

    bool isDragging;
    Vector2 center;
    int id;

    public Vector2 delta { get; private set; }
    public Vector2 direction { get; private set; }

    void IPointerDown.PointerDown(in PointerEvent e) => Begin(e);
    void IPointerUp.PointerUp(in PointerEvent e) => End(e);

    public void ResetTouchPad()
    {
        delta = Vector2.Zero;
        direction = Vector2.Zero;
    }

    /// <summary>
    /// Presses on these buttons also start and end a drag, so a finger that lands on a button still
    /// moves the pad.
    /// </summary>
    protected override void OnStart()
    {
        foreach (var button in touchButtons)
        {
            button.OnPressDown += Begin;
            button.OnPressUp += End;
        }
    }

    protected override void OnFrame()
    {
        if (!isDragging) return;
        foreach (var touch in Input.Touches)
        {
            if (touch.Id != id) continue;
            // Measured from the previous frame's position, not from where the press began: a
            // finger going from 100 to 112 and then resting gives 12, then 0.
            delta = touch.Screen - center;
            // Normalizing a zero vector would give NaN, so a resting finger has no direction.
            direction = delta.Length() > MinMovement ? Vector2.Normalize(delta) : Vector2.Zero;
            center = touch.Screen;
        }
    }

    void Begin(PointerEvent e)
    {
        isDragging = true;
        // Starting at the press position keeps the first delta from jumping.
        center = e.Screen;
        id = e.Id;
    }

    void End(PointerEvent e)
    {
        isDragging = false;
        ResetTouchPad();
    }
}
