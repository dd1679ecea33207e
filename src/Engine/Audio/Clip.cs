namespace Engine;

/// <summary>A sound or a piece of music; get it from <see cref="Assets.Clip"/>.</summary>
public sealed class Clip
{
    /// <summary>Length in seconds up to which clips are kept in memory; longer ones are music and are streamed.</summary>
    const float MaxCachedLength = 10;

    readonly OggFile source;
    Samples? cached;

    internal Clip(string name, OggFile source)
    {
        Name = name;
        this.source = source;
    }

    public string Name { get; }

    /// <summary>Length in seconds.</summary>
    public float Length => (float)source.Frames / source.Rate;

    bool IsCacheable => Length <= MaxCachedLength;

    /// <summary>Returns the samples for one playback; a background task starts decoding them.</summary>
    internal Samples Open()
    {
        if (IsCacheable) cached ??= new ClipSamples(source);
        var samples = cached ?? new MusicSamples(source);
        if (Audio.HasDevice) samples.ReadFrom(0);
        return samples;
    }

    internal void Preload()
    {
        if (IsCacheable) Open();
    }
}
