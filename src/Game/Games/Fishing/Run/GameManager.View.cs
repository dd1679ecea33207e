using System.Collections;

namespace Fishing;

public sealed partial class GameManager
{
    public const float ViewHalfHeight = 5, ShortTrail = 0.2f, LongTrail = 0.4f;

    /// <summary>Where the camera stands over the sea, and in the sky.</summary>
    public static readonly Vector2 SeaView = Vector2.Zero, SkyView = new(0, 9);

    /// <summary>Parent of the camera: this object moves, while the camera itself only shakes.</summary>
    public SceneObject view = null!;

    Routine? move;

    Camera Eye => view.GetBelow<Camera>()!;

    void LookAtSea() => Look(SeaView, pace: 4, near: 0.1f, delay: 0);
    void LookAtSky() => Look(SkyView, pace: 2, near: 0.05f, delay: 0.2f);

    void Look(Vector2 to, float pace, float near, float delay)
    {
        move?.Stop();
        move = Run(Glide(to, pace, near, delay));
    }

    /// <summary>Covers a fraction of the remaining distance in each frame, so that it starts fast and eases out.</summary>
    IEnumerator Glide(Vector2 to, float pace, float near, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        while (Vector2.Distance(view.Position, to) > near)
        {
            view.Position = Vector2.Lerp(view.Position, to, Math.Clamp(Time.Delta * pace, 0, 1));
            yield return Wait.Frame;
        }
        view.Position = to;
    }

    /// <summary>Shakes the camera about its place, fading out.</summary>
    public void ShakeView(float strength, float seconds)
    {
        var eye = Eye.Owner;
        Tweens.Kill(eye);
        eye.LocalPosition = Vector2.Zero;
        eye.Shake(seconds, strength);
    }

    /// <summary>Moves the camera to a position and a zoom.</summary>
    public Routine Zoom(Vector2 place, float halfHeight, float seconds)
    {
        move?.Stop();
        return move = Run(Approach(place, halfHeight, seconds));
    }

    IEnumerator Approach(Vector2 place, float halfHeight, float seconds)
    {
        var (from, fromHeight) = (view.Position, Eye.HalfHeight);
        for (var passed = Time.Delta; passed < seconds; passed += Time.Delta)
        {
            view.Position = Vector2.Lerp(from, place, passed / seconds);
            Eye.HalfHeight = float.Lerp(fromHeight, halfHeight, passed / seconds);
            yield return Wait.Frame;
        }
        (view.Position, Eye.HalfHeight) = (place, halfHeight);
    }
}
