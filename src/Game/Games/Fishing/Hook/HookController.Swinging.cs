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

    /// <summary>Where it points in some seconds if it goes on swinging.</summary>
    public Vector2 WayAt(float seconds) => Way(AngleAt(swing + seconds));

    float AngleAt(double time)
    {
        var range = maxRotateAngle - minRotateAngle;
        return minRotateAngle + PingPong((float)(time * rotateSpeed % (2 * range)), range);
    }

    /// <summary>Down, turned by an angle.</summary>
    static Vector2 Way(float degrees) => Angles.Way(degrees - 90);

    /// <summary>There and back again, for a way of up to twice the length.</summary>
    static float PingPong(float t, float length) => length - MathF.Abs(t - length);
}
