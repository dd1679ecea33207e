namespace Engine;

public sealed partial class Particles
{
    public override Box LocalBounds => default;

    public bool IsPlaying { get; private set; }

    public void Play() => IsPlaying = true;

    /// <summary>No more are born; those that fly end in their own time.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Removes all at once.</summary>
    public void Clear() { }

    /// <summary>A number of them at once, from the object's place or from another in its space.</summary>
    public void Emit(int count, Vector2 from = default) { }

    public override void Draw(Painter painter) { }
}
