namespace Engine;

/// <summary>
/// Scrolls its content by finger or wheel, with inertia and elastic ends. Add a <see cref="Mask"/> to hide what is outside it.
/// </summary>
public sealed partial class ScrollView : Component, IDrag, IDragChoice
{
    public SceneObject? Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool Inertia { get; set; } = true;

    /// <summary>Velocity of the content, in reference pixels a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Called with the new <see cref="ScrollPosition"/> whenever the content moves.</summary>
    public Action<Vector2>? Scrolled { get; set; }
}
