namespace Engine;

/// <summary>A sound or a piece of music; get it from <see cref="Assets.Clip"/>.</summary>
public sealed class Clip
{
    /// <summary>Length in seconds up to which clips are kept in memory; longer ones are music and are streamed.</summary>
    const float MaxCachedLength = 10;

    readonly OggFile source;
    ClipSamples? cached;

    internal Clip(string name, OggFile source)
    {
        Name = name;
        this.source = source;
    }

    public string Name { get; }

    /// <summary>Length in seconds.</summary>
    public float Length => (float)source.Frames / source.Rate;

    /// <summary>Returns the samples for one playback; a background task starts decoding them.</summary>
    internal Samples Open()
    {
        Samples samples = Length > MaxCachedLength ? new MusicSamples(source) : cached ??= new ClipSamples(source);
        if (Audio.HasDevice) samples.ReadFrom(0);
        return samples;
    }

    internal void Preload()
    {
        if (Length <= MaxCachedLength) Open();
    }
}
