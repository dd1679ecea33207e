namespace Engine;

/// <summary>A value that the player drags, or a bar that only shows one.</summary>
public sealed partial class Slider : Component, IPointerDown, IDrag, IDragChoice
{
    float value;

    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public bool Interactable { get; set; } = true;

    /// <summary>Grows with the value: its right anchor follows, or its fill amount when it has a fill.</summary>
    public SceneObject? FillPart { get; set; }

    /// <summary>Stands at the value.</summary>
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
}
