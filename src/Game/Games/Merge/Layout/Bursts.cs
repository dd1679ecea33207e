using Merge;

namespace MergeBoard;

/// <summary>Plays the jar's bursts of juice, splinters, shards, bubbles and sparks. Each kind reuses the same emitters.</summary>
public sealed class Bursts : Component
{
    public required Dictionary<string, Part[]> Kinds;

    /// <summary>Plays a burst at a world position.</summary>
    public void Play(string kind, Vector2 position, float scale = 1, ColorRange? colors = null)
    {
        foreach (var part in Kinds[kind])
        {
            var emitter = part.Emitter;
            emitter.StartSize = (part.Size.Min * scale, part.Size.Max * scale);
            emitter.StartSpeed = (part.Speed.Min * scale, part.Speed.Max * scale);
            if (part.IsTinted && colors is { } range) emitter.StartColor = (range.From, range.To);
            emitter.Emit(part.Count, Owner.FromWorld(position));
        }
    }

    /// <summary>
    /// An emitter, and how many particles it adds to a burst. Tinted particles have the colour of the object that bursts.
    /// </summary>
    public sealed record Part(Particles Emitter, int Count, bool IsTinted)
    {
        /// <summary>The emitter's ranges at a scale of 1.</summary>
        internal readonly (float Min, float Max) Size = Emitter.StartSize, Speed = Emitter.StartSpeed;
    }
}
