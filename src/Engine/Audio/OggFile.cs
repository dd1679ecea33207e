using System.Buffers.Binary;

namespace Engine;

/// <summary>A sound file, with the format and length read from its first and last page.</summary>
sealed record OggFile(string Path, int Rate, int Channels, int Frames)
{
    const int MaxPageSize = 65307;

    /// <summary>Upper limit, because a damaged file may claim any length.</summary>
    const long MaxSeconds = 3600;

    public static OggFile Silence(string path) => new(path, Mixer.Rate, 1, 0);

    public static OggFile Open(string path)
    {
        using var file = File.OpenRead(path);
        Span<byte> head = stackalloc byte[44];
        file.ReadExactly(head);
        if (!head.StartsWith("OggS"u8) || !head[29..].StartsWith("vorbis"u8))
            throw new InvalidDataException($"{path} is not an Ogg Vorbis file");

        var tail = new byte[(int)Math.Min(file.Length, MaxPageSize)];
        file.Seek(-tail.Length, SeekOrigin.End);
        file.ReadExactly(tail);
        var page = tail.AsSpan().LastIndexOf("OggS"u8);
        var frames = page < 0 || page + 14 > tail.Length ? 0 : BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(page + 6));

        var rate = BinaryPrimitives.ReadInt32LittleEndian(head[40..]);
        var channels = head[39];
        if (frames <= 0 || frames > MaxSeconds * rate || rate <= 0 || channels is not (1 or 2))
            throw new InvalidDataException($"{path} is damaged");
        return new OggFile(path, rate, channels, (int)frames);
    }
}
