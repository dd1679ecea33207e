namespace Engine;

/// <summary>Something to tap. The graphic on the same object (or below it) is what the pointer hits.</summary>
public sealed partial class Button : Component, IPointerDown, IPointerUp, IPointerClick
{
    /// <summary>Raised on every tap while interactable; set it to null to drop all listeners.</summary>
    public Action? Clicked { get; set; }
    public bool Interactable { get; set; } = true;

    /// <summary>Tint of its greyed pictures and texts while it can't be tapped.</summary>
    public Color DisabledTint { get; set; } = new(0.88f, 0.86f, 0.9f);

    /// <summary>Size while a finger is on it, as a share of its own.</summary>
    public float PressedScale { get; set; } = 0.93f;
}
