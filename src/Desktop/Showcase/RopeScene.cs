using System.Numerics;

/// <summary>A ball on a rope: swing it by its hook, cut it with a tap.</summary>
static class RopeScene
{
    static readonly Vector2 hookPlace = new(0, 3.6f);

    public static void Build()
    {
        var hook = Hang();
        Showcase.Stage("art/puzzles/basketball-and-rope/background", "Drag the hook, tap the rope", finger =>
        {
            var isCutting = false;
            finger.Down = place => isCutting = place.Y < hook.Position.Y - 0.5f;
            finger.Held = place =>
            {
                if (!isCutting) hook.Position = Vector2.Lerp(hook.Position, place with { Y = hookPlace.Y }, 0.2f);
            };
            finger.Up = place =>
            {
                if (!isCutting) return;
                hook.Get<Rope>()!.Cut(place);
                Tweening.Call(1.5f, () =>
                {
                    hook.Destroy();
                    hook = Hang();
                });
            };
        });
        Showcase.Block(0, -5, 10, 1.2f);
    }

    static SceneObject Hang()
    {
        var ball = Showcase.Thing("art/puzzles/basketball-and-rope/basketball", new Vector2(1.8f, 1.2f), o => o.Ball(0.4f), order: 2);
        return Showcase.Thing("art/puzzles/basketball-and-rope/rope-hook", hookPlace, o => o.Add<Rope>(r =>
        {
            (r.Top, r.Length, r.Load, r.LoadAnchor) = (new Vector2(0, -0.2f), 3.2f, ball.Get<Body>(), new Vector2(0, 0.38f));
            (r.Width, r.Tint, r.EdgeColor, r.SortingOrder) = (0.09f, Color.Hex("#E8B77B"), Color.Hex("#3B2140"), 1);
        }), order: 3);
    }
}
