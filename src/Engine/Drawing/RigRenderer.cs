namespace Engine;

/// <summary>
/// An animated figure: animations play on numbered tracks, higher tracks over lower ones; whatever no track moves stays as drawn.
/// In the world, <see cref="Renderer.PixelsPerUnit"/> determines its size; in an anchored rectangle, it is as large as fits.
/// A drawing without bones is shown as it is.
/// </summary>
public sealed class RigRenderer : Renderer
{
    /// <summary>Allows for rounding errors when times are compared, in seconds.</summary>
    const float TimeTolerance = 1e-4f;

    readonly List<RigLane> lanes = [];
    string figurePath = "", skin = "";
    RigFigure? figure;
    RigPart[] parts = [];
    RigPose[] pose = [];
    Matrix3x2[] matrices = [];
    float[] alphas = [];

    /// <summary>Raised with the track's number and the animation's name when an animation ends or loops.</summary>
    public event Action<int, string>? Completed;

    /// <summary>Raised with the name of an animation event when its time is reached.</summary>
    public event Action<string>? EventPassed;

    /// <summary>
    /// Asset path of the figure, such as "art/hero/hero". After a change, tracks continue with the new figure's animation of the same name.
    /// </summary>
    public string Figure
    {
        get => figurePath;
        set
        {
            if (value == figurePath) return;
            figurePath = value;
            figure = null;
        }
    }

    /// <summary>Costume of the figure: "" shows the plain drawing, "skin-1" uses hero.skin-1.svg.</summary>
    public string Skin
    {
        get => skin;
        set
        {
            if (value == skin) return;
            skin = value;
            figure = null;
        }
    }

    /// <summary>Speed of all tracks.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether it runs in real time, even while the time scale is 0.</summary>
    public bool Unscaled { get; set; }
    public bool FlipX { get; set; }

    /// <summary>The point of the drawing at the object's position, as a fraction of its size from the lower left.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0);

    public override Box LocalBounds =>
        Box.Around(Vector2.Zero, CurrentFigure.Size).Grow(CurrentFigure.Reach).Transform(DrawingTransform(CurrentFigure.Size));

    /// <summary>The figure that belongs to the current path and skin.</summary>
    RigFigure CurrentFigure
    {
        get
        {
            if (figure != null) return figure;
            figure = RigFigure.Of(Figure);
            parts = Figure == "" ? [] : figure.PartsOf(Skin == "" ? Figure : $"{Figure}.{Skin}");
            var count = figure.Bones.Length;
            if (pose.Length != count)
            {
                pose = new RigPose[count];
                matrices = new Matrix3x2[count];
                alphas = new float[count];
            }
            foreach (var lane in lanes) lane.Resume(figure);
            return figure;
        }
    }

    public override void Draw(Painter painter)
    {
        var currentFigure = CurrentFigure;
        Pose(lanes.Count - 1);
        for (var i = 0; i < matrices.Length; i++)
        {
            var bone = currentFigure.Bones[i];
            matrices[i] = pose[i].MatrixAround(bone.Pivot);
            alphas[i] = Math.Clamp(pose[i].Alpha, 0, 1);
            if (bone.Parent < 0) continue;
            matrices[i] *= matrices[bone.Parent];
            alphas[i] *= alphas[bone.Parent];
        }

        // Overlapping parts would show through each other if each were faded on its own.
        var previousAlpha = painter.Alpha;
        var opacity = painter.Alpha * Tint.A;
        var isFaded = opacity < 0.99f && parts.Length > 1;
        if (isFaded)
        {
            painter.PushFade(LocalBounds, opacity);
            painter.Alpha = 1;
        }
        DrawParts(painter, currentFigure, isFaded ? Tint.WithAlpha(1) : Tint);
        if (!isFaded) return;
        painter.PopFade();
        painter.Alpha = previousAlpha;
    }

    void DrawParts(Painter painter, RigFigure currentFigure, Color tint)
    {
        var previous = painter.Matrix;
        var transform = DrawingTransform(currentFigure.Size) * previous;
        painter.KeepsTogether = true;
        foreach (var part in parts)
        {
            var alpha = part.Bone < 0 ? 1 : alphas[part.Bone];
            if (alpha <= 0) continue;
            painter.Matrix = part.Bone < 0 ? transform : matrices[part.Bone] * transform;
            var size = part.Sprite.Size;
            var corner = -part.Sprite.Pivot * size;
            painter.Sprite(part.Sprite, new Box(corner.X, corner.Y, size.X, size.Y), tint.WithAlpha(tint.A * alpha));
        }
        painter.KeepsTogether = false;
        painter.Matrix = previous;
    }

    /// <summary>Returns the transform from pixels around the drawing's centre to the object's space.</summary>
    Matrix3x2 DrawingTransform(Vector2 size)
    {
        var flip = FlipX ? -1 : 1;
        if (Owner.RectOrNull is { } rect)
        {
            var area = rect.Local;
            var scale = size.X > 0 && size.Y > 0 ? MathF.Min(area.Width / size.X, area.Height / size.Y) : 1;
            return Matrix3x2.CreateScale(scale * flip, scale) * Matrix3x2.CreateTranslation(area.Center);
        }
        var unit = 1 / PixelsPerUnit;
        return Matrix3x2.CreateTranslation((new Vector2(0.5f) - Pivot) * size) * Matrix3x2.CreateScale(flip * unit, unit);
    }

    /// <summary>Computes the pose of all tracks up to the given one.</summary>
    void Pose(int highestTrack)
    {
        // Loads a changed figure, which may have a different number of bones.
        _ = CurrentFigure;
        Array.Fill(pose, RigPose.SetUp);
        for (var track = 0; track <= highestTrack; track++) lanes[track].Apply(pose);
    }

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
            // A listener has changed what the track plays.
            if (lane.Current != current) return;
        }
        if (hasEnded && lane.Queue.Count == 0 && lane.Animation == null) lane.Clear();
        if (lane.Queue.Count == 0) return;

        var next = lane.Queue[0];
        var isDue = next.Delay is { } delay ? delay <= TimeTolerance : hasEnded;
        if (!isDue) return;
        lane.Queue.RemoveAt(0);
        Begin(track, next);
    }

    /// <summary>Advances an animation; returns whether it has ended or just looped.</summary>
    bool AdvanceAnimation(int track, RigPlayback current, RigAnimation animation, float step)
    {
        if (current.IsDone) return true;
        var from = current.Time;
        var to = from + step;
        var hasEnded = to >= animation.Length - TimeTolerance;
        if (!hasEnded) current.Time = to;
        else if (current.Loop && animation.Length > 0) current.Time = MathF.Max(to - animation.Length, 0) % animation.Length;
        else current.Time = animation.Length;
        current.IsDone = hasEnded && !current.Loop;

        var hasLooped = hasEnded && current.Loop && current.Time > 0;
        RaiseEvents(animation, from, hasEnded ? animation.Length : to);
        if (hasLooped) RaiseEvents(animation, 0, to - animation.Length);
        if (!hasEnded) return false;
        current.OnComplete?.Invoke();
        Completed?.Invoke(track, current.Animation);
        return true;
    }

    /// <summary>Raises the events after one time up to another; those at 0 are raised when the animation starts from there.</summary>
    void RaiseEvents(RigAnimation animation, float from, float to)
    {
        foreach (var (time, name) in animation.Events)
        {
            var isAtStart = time == 0 && from == 0;
            if (isAtStart || (time > from && time <= to)) EventPassed?.Invoke(name);
        }
    }
}
