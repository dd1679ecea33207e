namespace Engine;

public sealed partial class RigRenderer
{
    readonly List<RigLane> lanes = [];

    /// <summary>
    /// Plays an animation on a track at once. "" shows the tracks below or the set-up pose, as does an unknown name, which is logged.
    /// </summary>
    public RigPlayback Play(string animation, bool loop = false, int track = 0, float mix = 0)
    {
        var next = new RigPlayback { Animation = animation, Loop = loop, Mix = mix };
        var lane = LaneAt(track);
        lane.Queue.Clear();
        Begin(track, next);
        return next;
    }

    /// <summary>Queues an animation after the track's current one, or after a delay from now if one is given.</summary>
    public RigPlayback Queue(string animation, bool loop = false, int track = 0, float delay = 0)
    {
        var next = new RigPlayback { Animation = animation, Loop = loop, Delay = delay > 0 ? delay : null };
        var lane = LaneAt(track);
        if (lane.Current == null && lane.Queue.Count == 0 && next.Delay == null) Begin(track, next);
        else lane.Queue.Add(next);
        return next;
    }

    /// <summary>Fades a track out to what the tracks below show, or to the set-up pose.</summary>
    public void Empty(int track, float mix = 0) => Play("", track: track, mix: mix);

    public void ClearTrack(int track)
    {
        if (track < lanes.Count) lanes[track].Clear();
    }

    public void ClearTracks()
    {
        foreach (var lane in lanes) lane.Clear();
    }

    /// <summary>Returns what the track is currently playing, or null.</summary>
    public RigPlayback? Current(int track = 0) => track < lanes.Count ? lanes[track].Current : null;

    public bool Has(string animation) => CurrentFigure.Find(animation) != null;

    /// <summary>Returns the length of an animation in seconds, or 0 if it is unknown.</summary>
    public float LengthOf(string animation) => CurrentFigure.Find(animation)?.Length ?? 0;

    protected override void OnFrame()
    {
        var seconds = (Unscaled ? Time.UnscaledDelta : Time.Delta) * Speed;
        if (seconds <= 0) return;
        for (var track = 0; track < lanes.Count; track++) Advance(track, seconds);
    }

    RigLane LaneAt(int track)
    {
        while (lanes.Count <= track) lanes.Add(new RigLane());
        return lanes[track];
    }

    void Begin(int track, RigPlayback next)
    {
        var animation = CurrentFigure.Find(next.Animation);
        if (animation == null && next.Animation != "") Log.Warn($"{Figure} has no animation \"{next.Animation}\"");
        Pose(track);
        lanes[track].Begin(next, animation, pose);
    }

    void Advance(int track, float seconds)
    {
        var lane = lanes[track];
        foreach (var queued in lane.Queue) queued.Delay -= seconds;
        var hasEnded = lane.Current == null;
        if (lane.Current is { } current)
        {
            var step = seconds * current.Speed;
            current.Age += seconds;
            hasEnded = lane.Animation == null ? current.Age >= current.Mix : AdvanceAnimation(track, current, lane.Animation, step);
            if (lane.Current != current) return;
        }
        if (hasEnded && lane.Queue.Count == 0 && lane.Animation == null) lane.Clear();
        if (lane.Queue.Count == 0 || !(lane.Queue[0].Delay is { } delay ? delay <= 1e-4f : hasEnded)) return;
        var next = lane.Queue[0];
        lane.Queue.RemoveAt(0);
        Begin(track, next);
    }

    /// <summary>Advances an animation; returns whether it has ended or just looped.</summary>
    bool AdvanceAnimation(int track, RigPlayback current, RigAnimation animation, float step)
    {
        if (current.IsDone) return true;
        var from = current.Time;
        var to = from + step;
        var hasEnded = to >= animation.Length - 1e-4f;
        current.Time = !hasEnded
            ? to
            : current.Loop && animation.Length > 0 ? MathF.Max(to - animation.Length, 0) % animation.Length : animation.Length;
        current.IsDone = hasEnded && !current.Loop;
        if (EventPassed != null) RaiseEvents(animation, from, to, current.Loop);
        if (!hasEnded) return false;
        current.OnComplete?.Invoke();
        Completed?.Invoke(track, current.Animation);
        return true;
    }

    void RaiseEvents(RigAnimation animation, float from, float to, bool isLoop)
    {
        foreach (var (time, name) in animation.Events)
            if (time > from && time <= to || time == 0 && from == 0 || isLoop && time <= to - animation.Length)
                EventPassed?.Invoke(name);
    }
}
