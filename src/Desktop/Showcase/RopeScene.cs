using System.Numerics;

/// <summary>A ball on a rope: drag the hook to swing the ball, tap to cut the rope.</summary>
static class RopeScene
{
    static readonly Vector2 hookPosition = new(0, 3.6f);

    public static void Build()
    {
        var hook = HangHook();
        Showcase.Stage("art/puzzles/basketball-and-rope/background", "Drag the hook, tap the rope", finger =>
        {
            var isCutting = false;
            finger.Down = position => isCutting = position.Y < hook.Position.Y - 0.5f;
            finger.Held = position =>
            {
                if (!isCutting) hook.Position = Vector2.Lerp(hook.Position, position with { Y = hookPosition.Y }, 0.2f);
            };
            finger.Up = position =>
            {
                if (!isCutting) return;
                hook.Get<Rope>().Cut(position);
                Tweening.Call(1.5f, () =>
                {
                    hook.Destroy();
                    hook = HangHook();
                });
            };
        });
        Showcase.Block(0, -5, 10, 1.2f);
    }

    static SceneObject HangHook()
    {
        var ball = Showcase.NewSprite("art/puzzles/basketball-and-rope/basketball", new Vector2(1.8f, 1.2f), o => o.Ball(0.4f), order: 2);
        return Showcase.NewSprite("art/puzzles/basketball-and-rope/rope-hook", hookPosition, o => o.Add(new Rope
        {
            Top = new Vector2(0, -0.2f),
            Length = 3.2f,
            Load = ball.GetOrNull<Body>(),
            LoadAnchor = new Vector2(0, 0.38f),
            Width = 0.09f,
            Tint = Color.Hex("#E8B77B"),
            EdgeColor = Color.Hex("#3B2140"),
            SortingOrder = 1,
        }), order: 3);
    }
}
