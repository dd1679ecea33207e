using System.Text.Json;

namespace Engine;

/// <summary>The keyframes of one animation, by bone.</summary>
sealed class RigAnimation
{
    readonly Bone[] bones;

    public RigAnimation(JsonElement data, RigBone[] skeleton)
    {
        Length = data.GetProperty("length").GetSingle();
        bones = new Bone[skeleton.Length];
        if (data.TryGetProperty("events", out var events))
            Events = [.. events.EnumerateArray().Select(e => (Time: e[0].GetSingle(), Name: e[1].GetString()!)).OrderBy(e => e.Time)];
        foreach (var track in data.GetProperty("tracks").EnumerateObject())
        {
            var index = Array.FindIndex(skeleton, b => b.Name == track.Name);
            if (index < 0) continue;
            foreach (var channel in track.Value.EnumerateObject()) bones[index].Set(channel.Name, new Keys(channel.Value));
        }
    }

    public float Length { get; }
    public (float Time, string Name)[] Events { get; } = [];

    /// <summary>The farthest that any bone moves, in pixels.</summary>
    public float LongestMove => bones.Max(b => b.Move?.Largest ?? 0);

    public RigChannels ChannelsOf(int bone) => bones[bone].Channels;

    /// <summary>Applies the keyed channels of a bone to a pose and leaves the others unchanged.</summary>
    public void Apply(int index, float time, ref RigPose pose)
    {
        ref readonly var bone = ref bones[index];
        if (bone.Rotate != null) pose.Rotate = bone.Rotate.At(time).X;
        // Keyframes are in drawing coordinates, where y points down.
        if (bone.Move != null) pose.Move = bone.Move.At(time) * new Vector2(1, -1);
        if (bone.Scale != null) pose.Scale = bone.Scale.At(time);
        if (bone.Alpha != null) pose.Alpha = bone.Alpha.At(time).X;
    }

    struct Bone
    {
        public RigChannels Channels;
        public Keys? Rotate, Move, Scale, Alpha;

        public void Set(string channel, Keys keys)
        {
            switch (channel)
            {
                case "rotate": Rotate = keys; Channels |= RigChannels.Rotate; break;
                case "move": Move = keys; Channels |= RigChannels.Move; break;
                case "scale": Scale = keys; Channels |= RigChannels.Scale; break;
                case "alpha": Alpha = keys; Channels |= RigChannels.Alpha; break;
            }
        }
    }

    /// <summary>Values of a channel at keyframes, eased in and out between them.</summary>
    sealed class Keys
    {
        readonly float[] times;
        readonly Vector2[] values;

        public Keys(JsonElement keys)
        {
            times = [.. keys.EnumerateArray().Select(k => k[0].GetSingle())];
            values = [.. keys.EnumerateArray().Select(k => new Vector2(k[1].GetSingle(), k.GetArrayLength() > 2 ? k[2].GetSingle() : 0))];
        }

        public float Largest => values.Max(v => v.Length());

        public Vector2 At(float time)
        {
            if (time <= times[0]) return values[0];
            for (var i = 1; i < times.Length; i++)
            {
                if (time >= times[i]) continue;
                var t = (time - times[i - 1]) / (times[i] - times[i - 1]);
                return Vector2.Lerp(values[i - 1], values[i], 0.5f - 0.5f * MathF.Cos(t * MathF.PI));
            }
            return values[^1];
        }
    }
}
