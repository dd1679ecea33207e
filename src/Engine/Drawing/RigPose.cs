namespace Engine;

/// <summary>The properties of a bone that an animation changes.</summary>
[Flags]
enum RigChannels : byte { None = 0, Rotate = 1, Move = 2, Scale = 4, Alpha = 8 }

/// <summary>Offset of a bone from its set-up pose; y up, degrees clockwise.</summary>
struct RigPose
{
    public static readonly RigPose SetUp = new() { Scale = Vector2.One, Alpha = 1 };

    public Vector2 Move, Scale;
    public float Rotate, Alpha;

    /// <summary>Blends from another pose to this one, in the given channels.</summary>
    public void Blend(in RigPose from, float weight, RigChannels channels)
    {
        if (channels.HasFlag(RigChannels.Rotate)) Rotate = float.Lerp(from.Rotate, Rotate, weight);
        if (channels.HasFlag(RigChannels.Move)) Move = Vector2.Lerp(from.Move, Move, weight);
        if (channels.HasFlag(RigChannels.Scale)) Scale = Vector2.Lerp(from.Scale, Scale, weight);
        if (channels.HasFlag(RigChannels.Alpha)) Alpha = float.Lerp(from.Alpha, Alpha, weight);
    }

    public readonly Matrix3x2 MatrixAround(Vector2 pivot) =>
        Matrix3x2.CreateScale(Scale, pivot) * Matrix3x2.CreateRotation(-Rotate * (MathF.PI / 180), pivot)
            * Matrix3x2.CreateTranslation(Move);
}
