namespace Fishing;

public sealed partial class HookController
{
    double swing;

    void Swing()
    {
        Pose("Idle");
        swing += Time.Delta;
        Turn();
    }

    void Turn() => Owner.LocalRotation = AngleAt(swing) + 180;

    /// <summary>Returns the direction in which it will point after some more seconds of swinging.</summary>
    public Vector2 WayAt(float seconds) => Way(AngleAt(swing + seconds));

    float AngleAt(double time)
    {
        var range = maxRotateAngle - minRotateAngle;
        return minRotateAngle + PingPong((float)(time * rotateSpeed % (2 * range)), range);
    }

    /// <summary>Returns the direction at an angle from straight down.</summary>
    static Vector2 Way(float degrees) => Angles.Way(degrees - 90);

    /// <summary>Rises from 0 to <paramref name="length"/> and falls back to 0, as t goes from 0 to twice the length.</summary>
    static float PingPong(float t, float length) => length - MathF.Abs(t - length);
}
