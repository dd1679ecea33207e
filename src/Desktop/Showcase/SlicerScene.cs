using System.Numerics;

/// <summary>Food flies up, and a swipe cuts it in two.</summary>
static class SlicerScene
{
    static readonly (string Path, string CutColor)[] foods =
    [
        ("art/merge/fruit-size11", "#FF6B7A"), ("art/merge/fruit-size5", "#FFD9A0"), ("art/merge/fruit-size6", "#FFF6D8"),
        ("art/merge/fruit-size8", "#FFFDF5"), ("art/puzzles/slice-count/food-cake-roll", "#FFF0D0"),
    ];

    public static void Build()
    {
        var lastPosition = Vector2.Zero;
        Showcase.Stage("art/puzzles/slice-count/background", "Swipe through the food", finger =>
        {
            finger.Down = position =>
            {
                lastPosition = position;
                finger.Owner.Position = position;
                finger.Get<Trail>().Clear();
            };
            finger.Held = position =>
            {
                finger.Owner.Position = position;
                if (Vector2.Distance(lastPosition, position) < 0.1f) return;
                Slice(lastPosition, position);
                lastPosition = position;
            };
            finger.Owner.Add(new Trail { Width = 0.14f, Seconds = 0.15f, SortingOrder = 9 });
        });
        SceneObject.Build("Kitchen", null, o => o.Add<Thrower>());
    }

    static void Slice(Vector2 from, Vector2 to)
    {
        var cuts = new List<SliceRecord>();
        Slicer.Cut(from, to, cuts: cuts);
        var side = Vector2.Normalize(new Vector2(from.Y - to.Y, to.X - from.X));
        foreach (var cut in cuts)
        {
            Push(cut.First, side);
            Push(cut.Second, -side);
        }
    }

    static void Push(SceneObject piece, Vector2 side)
    {
        var body = piece.Get<Body>();
        body.Velocity += side * 1.5f;
        body.Spin += Dice.Shared.Next(-90, 90);
        // Otherwise the swipe that cut the object would also cut its pieces.
        piece.Get<Sliceable>().IsOn = false;
        Tweening.Call(0.2f, () => piece.GetOrNull<Sliceable>()?.IsOn = true, piece);
    }

    sealed class Thrower : Component
    {
        float wait = 0.3f;

        protected override void OnFrame()
        {
            wait -= Time.Delta;
            if (wait > 0) return;
            wait = 1.1f;
            var (path, cutColor) = foods[Dice.Shared.Next(foods.Length)];
            var x = Dice.Shared.NextSingle() * 3 - 1.5f;
            Showcase.NewSprite(path, new Vector2(x, -6), o =>
            {
                o.LocalScale = new Vector2(0.8f);
                o.Layer = 1;
                o.Add(new Sliceable { CutColor = Color.Hex(cutColor), CutWidth = 0.05f });
                o.Add(new Body { Velocity = new Vector2(-x * 0.5f, 10.5f), Spin = Dice.Shared.Next(-120, 120), GravityScale = 0.7f });
                o.Add<FallenRemover>();
            });
        }

        protected override void OnCreate() => Physics.SetLayersCollide(1, 1, false);
    }

    sealed class FallenRemover : Component
    {
        protected override void OnFrame()
        {
            if (Owner.Position.Y < -9) Owner.Destroy();
        }
    }
}
