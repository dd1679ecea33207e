namespace Fazzle;

/// <summary>The surface that hears the player for all puzzle games.</summary>
public sealed class TouchController : Component, IPointerDown, IPointerUp, IDrag
{
    public static event Action? OnPointerClickHandle, OnPointerDownHandle, OnPointerUpHandle, OnDragHandle;

    /// <summary>Flies up where the finger touches.</summary>
    public Particles clickParticle = null!;

    bool isSpaceDown;

    static TouchController() => Statics.OnReset(static () => OnPointerClickHandle = OnPointerDownHandle = OnPointerUpHandle = OnDragHandle = null);

    void IPointerDown.PointerDown(in PointerEvent e)
    {
        if (!Press()) return;
        clickParticle.Owner.Rect!.AnchoredPosition = e.World;
        clickParticle.Play();
    }

    void IPointerUp.PointerUp(in PointerEvent e) => OnPointerUpHandle?.Invoke();
    void IDrag.Drag(in PointerEvent e) => OnDragHandle?.Invoke();
    void IDrag.DragBegin(in PointerEvent e) { }
    void IDrag.DragEnd(in PointerEvent e) { }

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.Space)) Press();
        if (isSpaceDown && !Input.IsDown(Key.Space)) OnPointerUpHandle?.Invoke();
        isSpaceDown = Input.IsDown(Key.Space);
    }

    // A tap counts when the finger comes, not when it leaves: until then a moving thing has moved on.
    static bool Press()
    {
        // A popup covers the picture, but neither the bars beside it nor the keys.
        if (PopupEntrance.Top != null) return false;
        OnPointerDownHandle?.Invoke();
        OnPointerClickHandle?.Invoke();
        return true;
    }
}
