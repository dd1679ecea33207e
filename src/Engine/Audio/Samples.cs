namespace Engine;

/// <summary>The decoded frames of a sound, which a background task reads in. Frames are counted on through all rounds of a loop.</summary>
abstract class Samples(OggFile source)
{
    protected const int Portion = 8192;

    public int Rate => source.Rate;
    public int Frames => source.Frames;
    protected OggFile Source => source;

    /// <summary>Sees to it that the frames from one on are read soon.</summary>
    public abstract void ReadFrom(long frame);

    public abstract bool IsReady(long frame);

    /// <summary>Left and right at a frame that is ready.</summary>
    public abstract Vector2 At(long frame);

    /// <summary>Left and right at a place in decoded samples.</summary>
    protected Vector2 At(short[] data, int place) =>
        (source.Channels == 1 ? new Vector2(data[place]) : new Vector2(data[place * source.Channels], data[place * source.Channels + 1])) / short.MaxValue;

    protected static void Keep(ReadOnlySpan<float> samples, Span<short> target)
    {
        for (var i = 0; i < samples.Length; i++) target[i] = (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
    }
}
