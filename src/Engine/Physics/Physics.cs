namespace Engine;

/// <summary>The one physical world: contacts are gathered during a step and delivered after it.</summary>
public static partial class Physics
{
    public static readonly Vector2 NormalGravity = new(0, -9.81f);

    public static Vector2 Gravity { get; set; } = NormalGravity;
}
