using NVorbis;

namespace Engine;

/// <summary>The decoded frames of a clip, as far as they are read.</summary>
sealed class ClipSamples(OggFile source)
{
    const int Portion = 8192;

    short[] data = [];
    volatile int ready;
    int hasBegun;

    public int Rate => source.Rate;
    public int Frames => source.Frames;
    public int Ready => ready;

    /// <summary>Reads in the background; does nothing the second time.</summary>
    public void BeginToRead()
    {
        if (Interlocked.Exchange(ref hasBegun, 1) == 0 && Frames > 0) Task.Run(Read);
    }

    /// <summary>The whole clip at once.</summary>
    public static ClipSamples ReadAll(OggFile source)
    {
        var samples = new ClipSamples(source);
        samples.Read();
        return samples;
    }

    void Read()
    {
        data = new short[Frames * source.Channels];
        try
        {
            using var reader = new VorbisReader(source.Path);
            var portion = new float[Portion * source.Channels];
            for (int count; ready < Frames && (count = reader.ReadSamples(portion, 0, portion.Length)) > 0;) Keep(portion.AsSpan(0, count));
        }
        catch (Exception e)
        {
            Log.Warn($"the sound {source.Path} can't be read: {e.Message}");
        }
        ready = Frames;
    }

    /// <summary>Left and right at a frame.</summary>
    public Vector2 At(int frame) =>
        (source.Channels == 1 ? new Vector2(data[frame]) : new Vector2(data[frame * source.Channels], data[frame * source.Channels + 1])) / short.MaxValue;

    void Keep(ReadOnlySpan<float> portion)
    {
        var at = ready * source.Channels;
        var count = Math.Min(portion.Length, data.Length - at);
        for (var i = 0; i < count; i++) data[at + i] = (short)(Math.Clamp(portion[i], -1, 1) * short.MaxValue);
        ready += count / source.Channels;
    }
}
