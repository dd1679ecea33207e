using NVorbis;

namespace Engine;

/// <summary>Streams a long sound for one playback, a few seconds ahead: a minute of music would take 10 MB.</summary>
sealed class MusicSamples(OggFile source) : Samples(source)
{
    /// <summary>Three seconds of frames.</summary>
    const int Kept = 1 << 17;

    short[] ring = [];
    float[] portion = [];
    byte[]? file;
    VorbisReader? reader;
    long ready, wanted;
    int isReading;

    public override void ReadFrom(long frame)
    {
        Volatile.Write(ref wanted, frame);
        if (Volatile.Read(ref ready) - frame < Kept / 2 && Interlocked.Exchange(ref isReading, 1) == 0) Task.Run(Read);
    }

    public override bool IsReady(long frame) => frame < Volatile.Read(ref ready);

    public override Vector2 At(long frame) => At(ring, (int)(frame % Kept));

    /// <summary>Decodes ahead without overwriting frames that are still to be played.</summary>
    void Read()
    {
        if (ring.Length == 0) (ring, portion) = (new short[Kept * Source.Channels], new float[Portion * Source.Channels]);
        while (ready + Portion <= Volatile.Read(ref wanted) + Kept) ReadPortion();
        Volatile.Write(ref isReading, 0);
    }

    void ReadPortion()
    {
        var place = (int)(ready % Kept);
        var most = (int)Math.Min(Math.Min(Portion, Kept - place), Frames - ready % Frames);
        var samples = portion.AsSpan(0, most * Source.Channels);
        var count = Decode(samples);
        // Missing parts of a damaged file are silent.
        if (count == 0) samples.Clear();
        else samples = samples[..count];
        Keep(samples, ring.AsSpan(place * Source.Channels));
        Volatile.Write(ref ready, ready + samples.Length / Source.Channels);
    }

    int Decode(Span<float> samples)
    {
        try
        {
            // Read from memory, so that no file stays open when playback ends.
            if (ready % Frames == 0) reader = new VorbisReader(new MemoryStream(file ??= File.ReadAllBytes(Source.Path)));
            return reader?.ReadSamples(samples) ?? 0;
        }
        catch (Exception e)
        {
            Log.Warn($"the sound {Source.Path} can't be read: {e.Message}");
            reader = null;
            return 0;
        }
    }
}
