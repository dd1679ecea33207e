namespace Engine;

/// <summary>Converts between directions and angles, in degrees counter-clockwise from the right, like the rotation of an object.</summary>
public static class Angles
{
    public static float Of(Vector2 direction) => MathF.Atan2(direction.Y, direction.X) * (180 / MathF.PI);

    /// <summary>Returns the unit vector in a direction.</summary>
    public static Vector2 Direction(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        return new Vector2(cos, sin);
    }
}
