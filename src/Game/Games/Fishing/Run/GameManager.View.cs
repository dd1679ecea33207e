using System.Collections;

namespace Fishing;

public sealed partial class GameManager
{
    public const float ViewHalfHeight = 5, ShortTrail = 0.2f, LongTrail = 0.4f;

    /// <summary>Positions of the camera over the sea and in the sky.</summary>
    public static readonly Vector2 SeaView = Vector2.Zero, SkyView = new(0, 9);

    /// <summary>Parent of the camera: this object moves, while the camera itself only shakes.</summary>
    public SceneObject view = null!;

    Routine? move;

    Camera ViewCamera => view.FindBelow<Camera>()!;

    void LookAtSea() => MoveView(SeaView, speed: 4, tolerance: 0.1f, delay: 0);
    void LookAtSky() => MoveView(SkyView, speed: 2, tolerance: 0.05f, delay: 0.2f);

    void MoveView(Vector2 to, float speed, float tolerance, float delay)
    {
        move?.Stop();
        move = Run(Glide(to, speed, tolerance, delay));
    }

    /// <summary>Moves the view by a fraction of the remaining distance in each frame, so that it starts fast and eases out.</summary>
    IEnumerator Glide(Vector2 to, float speed, float tolerance, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        while (Vector2.Distance(view.Position, to) > tolerance)
        {
            view.Position = Vector2.Lerp(view.Position, to, Math.Clamp(Time.Delta * speed, 0, 1));
            yield return Wait.Frame;
        }
        view.Position = to;
    }

    /// <summary>Shakes the camera about its position, fading out.</summary>
    public void ShakeView(float strength, float seconds)
    {
        var camera = ViewCamera.Owner;
        Tweens.Kill(camera);
        camera.LocalPosition = Vector2.Zero;
        camera.Shake(seconds, strength);
    }

    /// <summary>Moves the camera to a position and a zoom.</summary>
    public Routine Zoom(Vector2 position, float halfHeight, float seconds)
    {
        move?.Stop();
        return move = Run(Approach(position, halfHeight, seconds));
    }

    IEnumerator Approach(Vector2 position, float halfHeight, float seconds)
    {
        var from = view.Position;
        var fromHeight = ViewCamera.HalfHeight;
        for (var elapsed = Time.Delta; elapsed < seconds; elapsed += Time.Delta)
        {
            view.Position = Vector2.Lerp(from, position, elapsed / seconds);
            ViewCamera.HalfHeight = float.Lerp(fromHeight, halfHeight, elapsed / seconds);
            yield return Wait.Frame;
        }
        view.Position = position;
        ViewCamera.HalfHeight = halfHeight;
    }
}
