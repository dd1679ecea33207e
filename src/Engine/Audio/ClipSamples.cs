using NVorbis;

namespace Engine;

/// <summary>All frames of a sound, shared by all its playbacks.</summary>
sealed class ClipSamples(OggFile source) : Samples(source)
{
    short[] data = [];
    volatile int framesReady;
    int hasBegun;

    /// <summary>Starts decoding the whole sound; later calls do nothing.</summary>
    public override void ReadFrom(long frame)
    {
        if (Interlocked.Exchange(ref hasBegun, 1) == 0 && Frames > 0) Task.Run(Read);
    }

    /// <summary>Decodes the whole sound on the calling thread.</summary>
    public static ClipSamples ReadAll(OggFile source)
    {
        var samples = new ClipSamples(source);
        samples.Read();
        return samples;
    }

    public override bool IsReady(long frame) => framesReady == Frames || frame < framesReady;

    public override Vector2 At(long frame) => At(data, (int)(frame % Frames));

    void Read()
    {
        data = new short[Frames * Source.Channels];
        try
        {
            using var reader = new VorbisReader(Source.Path);
            var buffer = new float[ChunkSize * Source.Channels];
            while (framesReady < Frames)
            {
                var count = reader.ReadSamples(buffer, 0, buffer.Length);
                if (count <= 0) break;
                var target = data.AsSpan(framesReady * Source.Channels);
                count = Math.Min(count, target.Length);
                Convert(buffer.AsSpan(0, count), target);
                framesReady += count / Source.Channels;
            }
        }
        catch (Exception e)
        {
            Log.Warn($"can't read {Source.Path}: {e.Message}");
        }
        // Whatever couldn't be decoded stays silent.
        framesReady = Frames;
    }
}
