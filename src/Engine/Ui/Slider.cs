namespace Engine;

/// <summary>A value that the player drags, or a bar that only shows one.</summary>
public sealed class Slider : Component, IPointerDown, IDrag, IDragChoice
{
    float value;

    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public bool Interactable { get; set; } = true;

    /// <summary>
    /// The part that grows with the value: its fill amount follows if it is an image with a fill mode, otherwise its right anchor.
    /// </summary>
    public SceneObject? FillPart { get; set; }

    /// <summary>The part positioned at the value.</summary>
    public SceneObject? Knob { get; set; }
    public Action<float>? Changed { get; set; }

    public float Value
    {
        get => value;
        set
        {
            var next = Math.Clamp(value, Min, Max);
            if (next == this.value) return;
            this.value = next;
            Show();
            Changed?.Invoke(next);
        }
    }

    bool IDragChoice.Accepts(Vector2 direction) => Interactable;

    void IPointerDown.PointerDown(in PointerEvent e) => SetFromPointer(e);
    void IDrag.DragBegin(in PointerEvent e) { }
    void IDrag.Drag(in PointerEvent e) => SetFromPointer(e);
    void IDrag.DragEnd(in PointerEvent e) { }

    protected override void OnEnable() => Show();

    void SetFromPointer(in PointerEvent e)
    {
        if (!Interactable || !Group.Allows(Owner) || Owner.RectOrNull is not { } rect) return;
        var area = rect.Local;
        Value = Min + (Max - Min) * Math.Clamp((Owner.FromWorld(e.World).X - area.X) / area.Width, 0, 1);
    }

    void Show()
    {
        var fraction = Max > Min ? (value - Min) / (Max - Min) : 0;
        if (FillPart?.GetOrNull<Image>() is { Fill: not FillMode.None } image) image.FillAmount = fraction;
        else if (FillPart?.RectOrNull is { } fill) fill.AnchorMax = fill.AnchorMax with { X = fraction };
        if (Knob?.RectOrNull is not { } knob) return;
        knob.AnchorMin = knob.AnchorMin with { X = fraction };
        knob.AnchorMax = knob.AnchorMax with { X = fraction };
    }
}
