namespace MergeBoard;

/// <summary>The face of a fruit: it looks at the falling fruit, blinks, laughs and is startled.</summary>
public sealed class FruitFace : Component
{
    const float Reach = 0.13f, Quickness = 10, BlinkSeconds = 0.13f, Drowsiness = 4.5f;

    /// <summary>World position that all faces look at.</summary>
    public static Vector2? Attention { get; set; }

    public SpriteRenderer drawing = null!;
    public Sprite calm = null!, happy = null!, startled = null!, blink = null!;

    /// <summary>Radius of the fruit in units.</summary>
    public float radius;

    double moodEnds, nextBlink;
    Vector2 look;

    static FruitFace() => Statics.OnReset(static () => Attention = null);

    public void Laugh(float seconds) => Show(happy, seconds);

    public void Startle(float seconds)
    {
        if (drawing.Sprite != happy) Show(startled, seconds);
    }

    void Show(Sprite mood, float seconds) => (drawing.Sprite, moodEnds) = (mood, Time.Now + seconds);

    protected override void OnStart() => nextBlink = Time.Now + Dice.Shared.NextSingle() * Drowsiness;

    protected override void OnFrame()
    {
        if (Time.Now >= moodEnds && drawing.Sprite != calm) drawing.Sprite = calm;
        if (Time.Now >= nextBlink)
        {
            nextBlink = Time.Now + Drowsiness * (0.4f + Dice.Shared.NextSingle());
            if (drawing.Sprite == calm) Show(blink, BlinkSeconds);
        }
        Look();
    }

    void Look()
    {
        var wanted = Vector2.Zero;
        if (Attention is { } goal)
        {
            var way = goal - Owner.Parent!.Position;
            var distance = way.Length();
            if (distance > radius) wanted = way / distance * Reach * radius;
        }
        var next = Vector2.Lerp(look, wanted, MathF.Min(1, Quickness * Time.Delta));
        // Stop once the movement is invisible, as pictures are only aligned to whole pixels at rest.
        if (Vector2.DistanceSquared(next, wanted) < 1e-6f) next = wanted;
        look = next;
        var (sin, cos) = MathF.SinCos(-Owner.Parent!.Rotation * (MathF.PI / 180));
        Owner.LocalPosition = new Vector2(cos * look.X - sin * look.Y, sin * look.X + cos * look.Y);
    }
}
