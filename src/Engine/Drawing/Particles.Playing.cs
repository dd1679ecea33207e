namespace Engine;

public sealed partial class Particles
{
    double age;
    float due;

    /// <summary>Whether it is emitting particles.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Number of particles that are currently flying.</summary>
    public int Count { get; private set; }

    public void Play()
    {
        IsPlaying = true;
        age = due = 0;
        Emit(Burst);
    }

    /// <summary>Stops emitting; particles that are already flying remain until they expire.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Removes all particles at once.</summary>
    public void Clear() => Count = 0;

    /// <summary>Emits a number of particles at once, from the object's position or another one in its space.</summary>
    public void Emit(int count, Vector2 from = default)
    {
        for (; count > 0 && Count < MaxCount; count--) EmitOne(from);
    }

    protected override void OnEnable()
    {
        if (PlayOnEnable) Play();
    }

    protected override void OnDisable()
    {
        Stop();
        Clear();
    }

    protected override void OnFrame()
    {
        var seconds = Unscaled ? Time.UnscaledDelta : Time.Delta;
        if (seconds <= 0) return;
        Simulate(seconds);
        if (!IsPlaying) return;
        due += Rate * seconds;
        Emit((int)due);
        due -= (int)due;
        age += seconds;
        if (age >= Duration && !Loop) Stop();
    }
}
