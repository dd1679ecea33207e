namespace Engine;

/// <summary>One numbered track of a figure: what it plays, what is queued, and the pose from which it fades.</summary>
sealed class RigLane
{
    public readonly List<RigPlayback> Queue = [];
    public RigPlayback? Current;
    public RigAnimation? Animation;

    public RigPose[] From = [];
    public RigChannels[] FromChannels = [];

    public float MixWeight => Current is { Mix: > 0 } current ? Math.Min(current.Age / current.Mix, 1) : 1;

    /// <summary>Applies this track on top of a pose of the tracks below it.</summary>
    public void Apply(RigPose[] pose)
    {
        if (Current == null) return;
        var weight = MixWeight;
        for (var bone = 0; bone < pose.Length; bone++)
        {
            Animation?.Apply(bone, Current.Time, ref pose[bone]);
            if (weight < 1) pose[bone].Blend(From[bone], weight, FromChannels[bone] | (Animation?.ChannelsOf(bone) ?? RigChannels.None));
        }
    }

    /// <summary>Begins another animation, fading from a pose of this track.</summary>
    public void Begin(RigPlayback next, RigAnimation? animation, RigPose[] pose)
    {
        SetBoneCount(pose.Length);
        var isMixing = MixWeight < 1;
        for (var bone = 0; bone < pose.Length; bone++)
        {
            var channels = Animation?.ChannelsOf(bone) ?? RigChannels.None;
            FromChannels[bone] = isMixing ? channels | FromChannels[bone] : channels;
        }
        pose.CopyTo(From, 0);
        Current?.IsDone = true;
        Current = next;
        Animation = animation;
    }

    /// <summary>Continues with the animation of the same name after the figure has changed.</summary>
    public void Resume(RigFigure figure)
    {
        Animation = Current == null ? null : figure.Find(Current.Animation);
        SetBoneCount(figure.Bones.Length);
    }

    public void Clear()
    {
        Current?.IsDone = true;
        Current = null;
        Animation = null;
        Queue.Clear();
    }

    void SetBoneCount(int count)
    {
        if (From.Length == count) return;
        From = new RigPose[count];
        FromChannels = new RigChannels[count];
    }
}
