namespace Engine;

/// <summary>Directions in degrees, counterclockwise from the right: an object that is turned by so much has its right side there.</summary>
public static class Angles
{
    public static float Of(Vector2 way) => MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);

    /// <summary>One unit in a direction.</summary>
    public static Vector2 Way(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        return new Vector2(cos, sin);
    }
}
