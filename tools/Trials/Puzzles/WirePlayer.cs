using Fazzle;

/// <summary>Drags one plug after another to an outlet that is awake.</summary>
static class WirePlayer
{
    const float Shaky = 1.5f;

    public static void Play(PuzzleTry attempt)
    {
        var game = attempt.The<WireMatching>();
        while (!attempt.IsOver)
        {
            attempt.Wait(attempt.Trial.Player.Reaction);
            if (game.plugList.Find(static p => !p.isDone) is not { } plug) continue;
            Outlet? outlet = null;
            while (!attempt.IsOver && outlet == null)
            {
                attempt.Step();
                outlet = game.outlets.Find(static o => o.IsFree);
            }
            if (outlet != null) Drag(attempt, plug, outlet);
        }
    }

    static void Drag(PuzzleTry attempt, Plug plug, Outlet outlet)
    {
        const float pixelsASecond = 1100;
        var from = plug.movingObject.Position;
        var off = attempt.Trial.MissedUnits() * Shaky;
        var steps = (int)(Vector2.Distance(from, outlet.Owner.Position) * 192 / pixelsASecond * 60);
        for (var i = 0; i <= steps && !attempt.IsOver; i++)
            attempt.Press(Seen(Vector2.Lerp(from, outlet.Owner.Position + off, (float)i / steps)));
        attempt.Lift();
    }

    static Vector2 Seen(Vector2 place) => Canvas.FromScreen(Camera.Main!.ToScreen(place));
}
