namespace Engine;

/// <summary>Directions as angles in degrees, counterclockwise from the right: rotating an object by one turns its right side that way.</summary>
public static class Angles
{
    public static float Of(Vector2 way) => MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);

    /// <summary>Returns the unit vector in a direction.</summary>
    public static Vector2 Way(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        return new Vector2(cos, sin);
    }
}
