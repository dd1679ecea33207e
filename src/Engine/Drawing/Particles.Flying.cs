namespace Engine;

public sealed partial class Particles
{
    Particle[] flying = [];
    Box area;

    struct Particle
    {
        public Vector2 Place, Velocity;
        public float Age, Life, Size, Angle, Spin;
        public Color Color;
        public Sprite? Sprite;
    }

    public override Box LocalBounds =>
        !StayBehind ? area : Matrix3x2.Invert(Owner.SeenMatrix, out var back) ? area.Transform(back) : default;

    void Bear(Vector2 from)
    {
        if (flying.Length < Most) Array.Resize(ref flying, Most);
        var way = (Direction + (Dice.Shared.NextSingle() - 0.5f) * Spread) * (MathF.PI / 180);
        var one = new Particle
        {
            Place = from + new Vector2(Dice.Shared.NextSingle() - 0.5f, Dice.Shared.NextSingle() - 0.5f) * Area,
            Velocity = new Vector2(MathF.Cos(way), MathF.Sin(way)) * Pick(StartSpeed),
            Life = Pick(Life),
            Size = Pick(StartSize),
            Angle = Pick(StartAngle),
            Spin = Pick(Spin),
            Color = Color.Lerp(StartColor.A, StartColor.B, Dice.Shared.NextSingle()),
            Sprite = Sprites.Length == 0 ? null : Sprites[Dice.Shared.Next(Sprites.Length)],
        };
        if (StayBehind)
        {
            var world = Owner.SeenMatrix;
            one.Place = Vector2.Transform(one.Place, world);
            one.Velocity = Vector2.TransformNormal(one.Velocity, world);
            one.Size *= MathF.Abs(Owner.WorldScale.Y);
        }
        flying[Count++] = one;
        Cover(one, isFirst: Count == 1);
    }

    void Fly(float seconds)
    {
        var slowing = MathF.Exp(-Drag * seconds);
        var left = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var one = ref flying[i];
            one.Age += seconds;
            if (one.Age >= one.Life || one.Place.Y < Lowest) continue;
            one.Velocity = (one.Velocity + Gravity * seconds) * slowing;
            one.Place += one.Velocity * seconds;
            one.Angle += one.Spin * seconds;
            Cover(one, isFirst: left == 0);
            flying[left++] = one;
        }
        Count = left;
    }

    void Cover(in Particle one, bool isFirst)
    {
        var own = Box.Around(one.Place, new Vector2(2 * one.Size));
        area = isFirst ? own : area.Join(own);
    }

    public override void Draw(Painter painter)
    {
        if (Count == 0) return;
        var before = painter.Matrix;
        var space = before;
        if (StayBehind)
        {
            if (!Matrix3x2.Invert(Owner.SeenMatrix, out var back)) return;
            space = back * before;
        }
        foreach (ref readonly var one in flying.AsSpan(0, Count))
        {
            var share = one.Age / one.Life;
            var size = one.Size * SizeOverLife.At(share);
            var tint = Tint * one.Color;
            tint = tint.WithAlpha(tint.A * AlphaOverLife.At(share));
            if (size <= 0 || tint.A <= 0) continue;
            var angle = one.Angle * (MathF.PI / 180) + (HeadsForward ? MathF.Atan2(-one.Velocity.X, one.Velocity.Y) : 0);
            painter.Matrix = Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(one.Place) * space;
            if (one.Sprite is { } sprite) painter.Sprite(sprite, Box.Around(Vector2.Zero, new Vector2(size * sprite.Size.X / sprite.Size.Y, size)), tint);
            else painter.Circle(Vector2.Zero, size / 2, tint);
        }
        painter.Matrix = before;
    }

    static float Pick((float Min, float Max) range) => Dice.Between(range.Min, range.Max);
}
