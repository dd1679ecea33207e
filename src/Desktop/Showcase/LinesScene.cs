using System.Numerics;

/// <summary>Whatever the finger draws becomes solid, and balls roll on it.</summary>
static class LinesScene
{
    static readonly Color[] colors = [Color.Hex("#FF5C8A"), Color.Hex("#8B5CF6"), Color.Hex("#22B8A6"), Color.Hex("#FF9A3D")];

    public static void Build()
    {
        LineBody? line = null;
        Showcase.Stage("art/puzzles/basketball-and-rope/background", "Draw something", finger =>
        {
            finger.Down = position => line = SceneObject.Build("Line", null, o =>
            {
                o.Position = position;
                o.Add(new LineRenderer { Width = 0.2f, Tint = colors[Dice.Shared.Next(colors.Length)] });
                o.Add<LineBody>();
            }).GetOrNull<LineBody>();
            finger.Held = position => line?.Extend(position);
            finger.Up = _ => line?.Finish();
        });
        Showcase.Block(0, -5, 10, 1.2f);
        SceneObject.Build("Balls", null, o => o.Add<Pourer>());
    }

    sealed class Pourer : Component
    {
        readonly Queue<SceneObject> balls = [];
        float wait;

        protected override void OnFrame()
        {
            wait -= Time.Delta;
            if (wait > 0) return;
            wait = 0.8f;
            balls.Enqueue(Showcase.NewSprite($"art/merge/fruit-size{Dice.Shared.Next(1, 3)}",
                new Vector2(Dice.Shared.NextSingle() * 4 - 2, 6), fruit => fruit.Ball(0.24f, 0.3f)));
            if (balls.Count > 25) balls.Dequeue().Destroy();
        }
    }
}
