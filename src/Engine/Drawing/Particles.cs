namespace Engine;

/// <summary>A particle system: many small sprites that are emitted, fly and fade.</summary>
public sealed class Particles : Renderer
{
    Particle[] particles = [];
    Box bounds;
    double age;

    /// <summary>Number of particles to emit; a fraction is left for the next frame.</summary>
    float due;

    public Sprite[] Sprites { get; set; } = [];

    /// <summary>Particles emitted per second while it plays.</summary>
    public float Rate { get; set; }

    /// <summary>Particles emitted at once with each <see cref="Play"/>.</summary>
    public int Burst { get; set; }
    public int MaxCount { get; set; } = 200;

    /// <summary>Seconds for which it emits particles; ignored when it loops.</summary>
    public float Duration { get; set; } = 1;
    public bool Loop { get; set; }
    public bool PlayOnEnable { get; set; }

    /// <summary>Whether particles stay behind when the object moves on.</summary>
    public bool StayBehind { get; set; }

    public (float Min, float Max) Life { get; set; } = (0.6f, 1);
    public (float Min, float Max) StartSpeed { get; set; } = (2, 4);

    /// <summary>Height of a sprite in units.</summary>
    public (float Min, float Max) StartSize { get; set; } = (0.2f, 0.4f);

    /// <summary>Angle in degrees, centred on <see cref="Direction"/>, within which particles are emitted.</summary>
    public float Spread { get; set; } = 360;
    public float Direction { get; set; } = 90;
    public (float Min, float Max) StartAngle { get; set; }

    /// <summary>Whether the top of a sprite points in its direction of flight.</summary>
    public bool FacesVelocity { get; set; }

    /// <summary>Degrees a second.</summary>
    public (float Min, float Max) Spin { get; set; }

    /// <summary>Size of the area around the object in which particles are emitted.</summary>
    public Vector2 Area { get; set; }
    public Vector2 Gravity { get; set; }

    /// <summary>Height below which particles disappear, such as the surface of water into which drops fall back.</summary>
    public float MinY { get; set; } = float.NegativeInfinity;

    /// <summary>How strongly the air slows particles down; 0 is not at all.</summary>
    public float Drag { get; set; }
    public (Color A, Color B) StartColor { get; set; } = (Color.White, Color.White);
    public Curve SizeOverLife { get; set; } = new((0, 1), (1, 1));
    public Curve AlphaOverLife { get; set; } = new((0, 1), (0.7f, 1), (1, 0));
    public bool Unscaled { get; set; }

    /// <summary>Whether it is emitting particles.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Number of particles that are currently flying.</summary>
    public int Count { get; private set; }

    public override Box LocalBounds
    {
        get
        {
            if (!StayBehind) return bounds;
            return Matrix3x2.Invert(Owner.RenderMatrix, out var inverse) ? bounds.Transform(inverse) : default;
        }
    }

    public void Play()
    {
        IsPlaying = true;
        age = 0;
        due = 0;
        Emit(Burst);
    }

    /// <summary>Stops emitting; particles that are already flying remain until they expire.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Removes all particles at once.</summary>
    public void Clear() => Count = 0;

    /// <summary>Emits a number of particles at once, from the object's position or another one in its space.</summary>
    public void Emit(int count, Vector2 from = default)
    {
        for (; count > 0 && Count < MaxCount; count--) EmitOne(from);
    }

    protected override void OnEnable()
    {
        if (PlayOnEnable) Play();
    }

    protected override void OnDisable()
    {
        Stop();
        Clear();
    }

    protected override void OnFrame()
    {
        var seconds = Unscaled ? Time.UnscaledDelta : Time.Delta;
        if (seconds <= 0) return;
        Simulate(seconds);
        if (!IsPlaying) return;
        due += Rate * seconds;
        Emit((int)due);
        due -= (int)due;
        age += seconds;
        if (age >= Duration && !Loop) Stop();
    }

    public override void Draw(Painter painter)
    {
        if (Count == 0) return;
        var previous = painter.Matrix;
        var toTarget = previous;
        if (StayBehind)
        {
            if (!Matrix3x2.Invert(Owner.RenderMatrix, out var inverse)) return;
            toTarget = inverse * previous;
        }
        foreach (ref readonly var particle in particles.AsSpan(0, Count))
        {
            var progress = particle.Age / particle.Life;
            var size = particle.Size * SizeOverLife.At(progress);
            var tint = Tint * particle.Color;
            tint = tint.WithAlpha(tint.A * AlphaOverLife.At(progress));
            if (size <= 0 || tint.A <= 0) continue;

            var angle = particle.Angle * (MathF.PI / 180) + (FacesVelocity ? MathF.Atan2(-particle.Velocity.X, particle.Velocity.Y) : 0);
            painter.Matrix = Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(particle.Position) * toTarget;
            if (particle.Sprite is { } sprite)
                painter.Sprite(sprite, Box.Around(Vector2.Zero, new Vector2(size * sprite.Size.X / sprite.Size.Y, size)), tint);
            else painter.Circle(Vector2.Zero, size / 2, tint);
        }
        painter.Matrix = previous;
    }

    void EmitOne(Vector2 from)
    {
        if (particles.Length < MaxCount) Array.Resize(ref particles, MaxCount);
        var angle = (Direction + (Dice.Shared.NextSingle() - 0.5f) * Spread) * (MathF.PI / 180);
        var particle = new Particle
        {
            Position = from + new Vector2(Dice.Shared.NextSingle() - 0.5f, Dice.Shared.NextSingle() - 0.5f) * Area,
            Velocity = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * RandomIn(StartSpeed),
            Life = RandomIn(Life),
            Size = RandomIn(StartSize),
            Angle = RandomIn(StartAngle),
            Spin = RandomIn(Spin),
            Color = Color.Lerp(StartColor.A, StartColor.B, Dice.Shared.NextSingle()),
            Sprite = Sprites.Length == 0 ? null : Sprites[Dice.Shared.Next(Sprites.Length)],
        };
        if (StayBehind)
        {
            var world = Owner.RenderMatrix;
            particle.Position = Vector2.Transform(particle.Position, world);
            particle.Velocity = Vector2.TransformNormal(particle.Velocity, world);
            particle.Size *= MathF.Abs(Owner.WorldScale.Y);
        }
        particles[Count++] = particle;
        ExtendBounds(particle, isFirst: Count == 1);
    }

    void Simulate(float seconds)
    {
        var damping = MathF.Exp(-Drag * seconds);
        var alive = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life || particle.Position.Y < MinY) continue;
            particle.Velocity = (particle.Velocity + Gravity * seconds) * damping;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            ExtendBounds(particle, isFirst: alive == 0);
            particles[alive++] = particle;
        }
        Count = alive;
    }

    void ExtendBounds(in Particle particle, bool isFirst)
    {
        var box = Box.Around(particle.Position, new Vector2(2 * particle.Size));
        bounds = isFirst ? box : bounds.Join(box);
    }

    static float RandomIn((float Min, float Max) range) => Dice.Between(range.Min, range.Max);

    struct Particle
    {
        public Vector2 Position, Velocity;
        public float Age, Life;
        public float Size;
        public float Angle, Spin;
        public Color Color;
        public Sprite? Sprite;
    }
}
