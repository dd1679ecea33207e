namespace Engine;

/// <summary>Shows what lies below it only inside its rectangle, rounded or as a circle when asked.</summary>
public sealed class Mask : Component
{
    public float CornerRadius { get; set; }
    public bool Circle { get; set; }
}
