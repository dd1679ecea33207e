namespace Engine;

/// <summary>A sound or a piece of music; get it from <see cref="Assets.Clip"/>.</summary>
public sealed class Clip
{
    /// <summary>Longer ones are music: read again for each playing rather than kept.</summary>
    const float LongestKept = 10;

    readonly OggFile source;
    ClipSamples? kept;
    readonly WeakReference<ClipSamples> last = new(null!);

    internal Clip(string name, OggFile source) => (Name, this.source) = (name, source);

    public string Name { get; }

    /// <summary>Length in seconds.</summary>
    public float Length => (float)source.Frames / source.Rate;

    /// <summary>Its samples, which a background task reads in while they are played.</summary>
    internal ClipSamples Open()
    {
        if (last.TryGetTarget(out var samples)) return samples;
        samples = new ClipSamples(source);
        last.SetTarget(samples);
        if (Length <= LongestKept) kept = samples;
        if (Audio.HasDevice) samples.BeginToRead();
        return samples;
    }

    internal void Preload()
    {
        if (kept == null && Length <= LongestKept) Open();
    }
}
