/*
 * Turns pointer positions into a slider value and mirrors it in the fill and the knob: presses and
 * drags go through Take, which assigns Value, while Show moves the parts.
 */
namespace Engine;

public sealed partial class Slider
{
    bool IDragChoice.Follows(Vector2 way) => Interactable;

    void IPointerDown.PointerDown(in PointerEvent e) => Take(e);
    void IDrag.DragBegin(in PointerEvent e) { }
    void IDrag.Drag(in PointerEvent e) => Take(e);
    void IDrag.DragEnd(in PointerEvent e) { }

    protected override void OnEnable() => Show();

    void Take(in PointerEvent e)
    {
        if (!Interactable || !Group.Allows(Owner) || Owner.Rect is not { } rect) return;
        var area = rect.Local;
        // The clamp holds a pointer beyond the edges at Min or Max. With Min 0, Max 10 and width
        // 200, a pointer 50 from the left gives 2.5.
        Value = Min + (Max - Min) * Math.Clamp((Owner.FromWorld(e.World).X - area.X) / area.Width, 0, 1);
    }

    void Show()
    {
        var share = Max > Min ? (value - Min) / (Max - Min) : 0;
        if (FillPart?.Get<Image>() is { Fill: not FillWay.None } image) image.FillAmount = share;
        else if (FillPart?.Rect is { } fill) fill.AnchorMax = fill.AnchorMax with { X = share };
        if (Knob?.Rect is not { } knob) return;
        knob.AnchorMin = knob.AnchorMin with { X = share };
        knob.AnchorMax = knob.AnchorMax with { X = share };
    }
}
