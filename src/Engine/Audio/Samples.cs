namespace Engine;

/// <summary>The frames of a sound, decoded by a background task. Frame numbers keep counting up when it loops.</summary>
abstract class Samples(OggFile source)
{
    protected const int ChunkSize = 8192;

    public int Rate => source.Rate;
    public int Frames => source.Frames;
    protected OggFile Source => source;

    /// <summary>Requests that frames from this one on are decoded soon.</summary>
    public abstract void ReadFrom(long frame);

    public abstract bool IsReady(long frame);

    /// <summary>Returns the stereo sample at a frame that is ready.</summary>
    public abstract Vector2 At(long frame);

    /// <summary>Returns the stereo sample at a frame of decoded data.</summary>
    protected Vector2 At(short[] data, int index) =>
        (source.Channels == 1
            ? new Vector2(data[index])
            : new Vector2(data[index * source.Channels], data[index * source.Channels + 1])) / short.MaxValue;

    protected static void Convert(ReadOnlySpan<float> samples, Span<short> target)
    {
        for (var i = 0; i < samples.Length; i++) target[i] = (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
    }
}
