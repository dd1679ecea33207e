namespace Engine;

public static partial class Physics
{
    const uint AllLayers = uint.MaxValue;

    /// <summary>The first collider that a ray meets.</summary>
    public static RayHit? Ray(Vector2 from, Vector2 direction, float distance = 1000, uint layers = AllLayers) => null;

    /// <summary>The topmost collider at a point.</summary>
    public static Collider? At(Vector2 point, uint layers = AllLayers) => null;

    /// <summary>Fills the list with the colliders that touch a circle; gives their number.</summary>
    public static int InCircle(Vector2 centre, float radius, List<Collider> found, uint layers = AllLayers) => 0;

    /// <summary>Fills the list with the colliders that touch a turned box; gives their number.</summary>
    public static int InBox(Vector2 centre, Vector2 size, float degrees, List<Collider> found, uint layers = AllLayers) => 0;
}
