namespace MergeBoard;

/// <summary>Plays the jar's bursts of juice, splinters, shards, bubbles and sparks. Each kind reuses the same emitters.</summary>
public sealed class Bursts : Component
{
    readonly Dictionary<string, Part[]> kinds = [];

    /// <summary>An emitter, and how many particles it adds to a burst. Tinted ones take the colour of what bursts.</summary>
    public sealed record Part(Particles Bits, int Count, bool IsTinted)
    {
        internal (float Min, float Max) Size = Bits.StartSize, Speed = Bits.StartSpeed;
    }

    public void Add(string kind, params Part[] parts) => kinds[kind] = parts;

    /// <summary>Plays a burst at a world position.</summary>
    public void Play(string kind, Vector2 at, float scale = 1, FruitColors? colors = null)
    {
        foreach (var part in kinds[kind])
        {
            var bits = part.Bits;
            bits.StartSize = (part.Size.Min * scale, part.Size.Max * scale);
            bits.StartSpeed = (part.Speed.Min * scale, part.Speed.Max * scale);
            if (part.IsTinted && colors is { } juice) bits.StartColor = (juice.From, juice.To);
            bits.Emit(part.Count, Owner.FromWorld(at));
        }
    }
}
