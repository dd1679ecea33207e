namespace Engine;

public sealed partial class Particles
{
    Particle[] particles = [];
    Box bounds;

    struct Particle
    {
        public Vector2 Position, Velocity;
        public float Age, Life, Size, Angle, Spin;
        public Color Color;
        public Sprite? Sprite;
    }

    public override Box LocalBounds =>
        !StayBehind ? bounds : Matrix3x2.Invert(Owner.RenderMatrix, out var inverse) ? bounds.Transform(inverse) : default;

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

    static float RandomIn((float Min, float Max) range) => Dice.Between(range.Min, range.Max);
}
