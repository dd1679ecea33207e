namespace Fishing;

public sealed partial class HookController
{
    double swingTime;

    void Swing()
    {
        Pose("Idle");
        swingTime += Time.Delta;
        UpdateRotation();
    }

    void UpdateRotation() => Owner.LocalRotation = AngleAt(swingTime) + 180;

    /// <summary>Returns the direction in which the hook will point after it has swung for the given number of seconds.</summary>
    public Vector2 DirectionAt(float seconds) => Direction(AngleAt(swingTime + seconds));

    float AngleAt(double time)
    {
        var range = maxRotateAngle - minRotateAngle;
        return minRotateAngle + PingPong((float)(time * rotateSpeed % (2 * range)), range);
    }

    /// <summary>Returns the direction at an angle from straight down.</summary>
    static Vector2 Direction(float degrees) => Angles.Direction(degrees - 90);

    /// <summary>
    /// Returns a value that rises from 0 to <paramref name="length"/> and falls back to 0, as t goes from 0 to twice the length.
    /// </summary>
    static float PingPong(float t, float length) => length - MathF.Abs(t - length);
}
