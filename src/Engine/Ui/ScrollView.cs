namespace Engine;

/// <summary>Moves its content under a finger, with a swing at the ends and after letting go.</summary>
public sealed partial class ScrollView : Component, IDrag
{
    public SceneObject? Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool Inertia { get; set; } = true;
    public Vector2 Velocity { get; set; }
    public Action<Vector2>? Scrolled { get; set; }
}
