namespace Engine;

/// <summary>Moves its content under a finger or the mouse wheel, with a swing at the ends and after letting go. Add a <see cref="Mask"/> to hide the rest.</summary>
public sealed partial class ScrollView : Component, IDrag, IDragChoice
{
    public SceneObject? Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool Inertia { get; set; } = true;

    /// <summary>Of the content, in reference pixels a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Hears the new <see cref="Share"/> whenever the content moves.</summary>
    public Action<Vector2>? Scrolled { get; set; }
}
