using NVorbis;

namespace Engine;

/// <summary>Streams a long sound for one playback, a few seconds ahead: a minute of music would take 10 MB.</summary>
sealed class MusicSamples(OggFile source) : Samples(source)
{
    /// <summary>Three seconds of frames.</summary>
    const int Capacity = 1 << 17;

    short[] ring = [];
    float[] buffer = [];
    byte[]? file;
    VorbisReader? reader;

    /// <summary>Number of frames decoded so far.</summary>
    long ready;

    /// <summary>The frame that is played next.</summary>
    long requested;

    /// <summary>1 while a background task is decoding, otherwise 0.</summary>
    int isReading;

    public override void ReadFrom(long frame)
    {
        Volatile.Write(ref requested, frame);
        if (Volatile.Read(ref ready) - frame >= Capacity / 2) return;
        var wasReading = Interlocked.Exchange(ref isReading, 1) == 1;
        if (!wasReading) Task.Run(Read);
    }

    public override bool IsReady(long frame) => frame < Volatile.Read(ref ready);

    public override Vector2 At(long frame) => At(ring, (int)(frame % Capacity));

    /// <summary>Decodes ahead without overwriting frames that are still to be played.</summary>
    void Read()
    {
        if (ring.Length == 0)
        {
            ring = new short[Capacity * Source.Channels];
            buffer = new float[ChunkSize * Source.Channels];
        }
        while (ready + ChunkSize <= Volatile.Read(ref requested) + Capacity) ReadChunk();
        Volatile.Write(ref isReading, 0);
    }

    void ReadChunk()
    {
        var offset = (int)(ready % Capacity);
        var maxFrames = (int)Math.Min(Math.Min(ChunkSize, Capacity - offset), Frames - ready % Frames);
        var samples = buffer.AsSpan(0, maxFrames * Source.Channels);
        var count = Decode(samples);
        // Missing parts of a damaged file are silent.
        if (count == 0) samples.Clear();
        else samples = samples[..count];
        Convert(samples, ring.AsSpan(offset * Source.Channels));
        Volatile.Write(ref ready, ready + samples.Length / Source.Channels);
    }

    int Decode(Span<float> samples)
    {
        try
        {
            if (ready % Frames == 0)
            {
                // Read from memory, so that no file stays open when playback ends.
                file ??= File.ReadAllBytes(Source.Path);
                reader = new VorbisReader(new MemoryStream(file));
            }
            return reader?.ReadSamples(samples) ?? 0;
        }
        catch (Exception e)
        {
            Log.Warn($"can't read {Source.Path}: {e.Message}");
            reader = null;
            return 0;
        }
    }
}
