using Fazzle;

/// <summary>Hops from platform to platform: simulates hops of different lengths, and takes the farthest safe one.</summary>
sealed class ChickenPlayer(PuzzleTry attempt)
{
    const float Step = 0.02f, Radius = 0.4f, Gravity = 3 * 9.81f, Touch = 2 / 60f, Won = 1000;

    readonly ChickenVoice1 game = attempt.The<ChickenVoice1>();
    readonly List<BoxCollider> ground = [.. attempt.Game.Owner.GetAllBelow<BoxCollider>().Where(static c => c.Owner.Layer == Chicken1.GroundLayer)];
    readonly List<Collider> dangers = [.. attempt.Game.Owner.GetAllBelow<Collider>().Where(static c => c.Owner.Tag == Chicken1.LoseZone)];

    readonly List<Collider> won = [.. attempt.Game.Owner.GetAllBelow<Collider>().Where(static c => c.Owner.Tag == Chicken1.WinZone)];

    readonly Dictionary<Collider, float> turns = [];
    float lastHop;

    /// <summary>Whether the player has waited so long that shorter and riskier hops will do.</summary>
    bool IsImpatient => attempt.Seconds - lastHop > 2.5f;

    /// <summary>Safety margin in seconds, plus a frame, by which a hop may turn out longer.</summary>
    float Spare => (attempt.Trial.Player.Spare + Trial.Frame) * (IsImpatient ? 0.3f : 1);

    public void Play()
    {
        var fading = attempt.Voice == null ? 0 : Voice.SecondsToFade;
        WatchTurns(0.5f);
        while (!attempt.IsOver)
        {
            if (!game.chick.isGround || MathF.Abs(game.chick.rb.Velocity.X - game.chick.groundSpeed) > 0.3f)
            {
                attempt.Step();
                continue;
            }
            var start = game.chick.Owner.Position;
            var (best, reach) = (0f, start.X + (IsImpatient ? 0.2f : 1));
            for (var hold = fading + 0.06f; hold < 1.2f; hold += 0.04f)
            {
                var (end, isSafe) = (Imagine(start, hold, Touch), Imagine(start, hold - Spare / 2, Touch).X > 0 && Imagine(start, hold + Spare / 2, Touch + Spare / 2).X > 0);
                if (isSafe && end.X > reach && LeadsOn(end, hold)) (best, reach) = (hold, end.X);
            }
            if (best == 0)
            {
                attempt.Wait(0.06f);
                continue;
            }
            lastHop = attempt.Seconds;
            attempt.Press();
            attempt.Wait(Math.Max(0.03f, best - fading + attempt.Trial.MissedSeconds() / 2));
            attempt.Lift();
            attempt.Wait(0.1f);
        }
    }

    /// <summary>Measures how fast each hazard rotates, in degrees per second.</summary>
    void WatchTurns(float seconds)
    {
        var before = dangers.ConvertAll(static d => d.Owner.LocalRotation);
        attempt.Wait(seconds);
        for (var i = 0; i < dangers.Count; i++) turns[dangers[i]] = (dangers[i].Owner.LocalRotation - before[i]) / seconds;
    }

    /// <summary>Returns whether another hop will be possible from there within a few seconds.</summary>
    bool LeadsOn(Vector2 place, float after)
    {
        if (place.X == Won) return true;
        for (var later = 0.6f; later < 3.2f; later += 0.4f)
            for (var hold = 0.1f; hold < 1.2f; hold += 0.08f)
                if (Imagine(place, hold, after + later).X > place.X + 0.2f)
                    return true;
        return false;
    }

    /// <summary>Simulates a hop and returns where it ends; far to the left if it fails.</summary>
    Vector2 Imagine(Vector2 place, float hold, float delay)
    {
        const float longest = 2.5f, rest = 0.35f;
        var bad = new Vector2(-1000);
        var velocity = new Vector2(place == game.chick.Owner.Position ? game.chick.groundSpeed : 0, 0);
        if (won.Exists(w => Vector2.Distance(w.Owner.Position, place) < 1)) return place with { X = Won };
        var (isLifted, landed) = (true, 0f);
        for (var t = delay; t < delay + longest; t += Step)
        {
            var isHeld = t - delay < hold;
            if (isHeld) velocity.X = Math.Min(4, velocity.X + game.walkForce * Step);
            else if (landed == 0) velocity.X = 1;
            isLifted &= isHeld && velocity.Y < game.topRise;
            velocity.Y += ((isLifted ? game.forceJump : 0) - Gravity) * Step;
            var before = place;
            place += velocity * Step;
            if (won.Exists(w => Vector2.Distance(PlaceOf(w, t), place) < 0.9f)) return place with { X = Won };
            if (dangers.Exists(d => Hurts(d, place + new Vector2(0, Radius), t))) return bad;
            var carrier = isLifted || velocity.Y > 0 ? null : ground.Find(g => Carries(g, before, place, t));
            if (carrier == null)
            {
                if (landed > 0 && isHeld) return bad;
                continue;
            }
            // While a finger stays down, the chicken runs on; a voice would make it hop again.
            if (isHeld && attempt.Voice != null) return bad;
            var speed = (PlaceOf(carrier, t + Step) - PlaceOf(carrier, t)).X / Step;
            place.Y = PlaceOf(carrier, t).Y;
            velocity = new Vector2(isHeld ? velocity.X : speed, 0);
            landed += Step;
            if (landed > rest && !isHeld) return place;
        }
        return bad;
    }

    bool Carries(BoxCollider box, Vector2 before, Vector2 now, float t)
    {
        var top = PlaceOf(box, t);
        return MathF.Abs(now.X - top.X) < box.Size.X / 2 - Spare / 2 && now.Y <= top.Y + 0.02f && before.Y >= top.Y - 0.15f;
    }

    bool Hurts(Collider danger, Vector2 middle, float t)
    {
        var half = danger is BoxCollider box ? box.Size / 2 : new Vector2(((CircleCollider)danger).Radius);
        var turned = Matrix3x2.CreateRotation(-(danger.Owner.LocalRotation + turns[danger] * t) * MathF.PI / 180);
        var apart = Vector2.Abs(Vector2.Transform(middle - PlaceOf(danger, t), turned) - danger.Offset) - half;
        return Vector2.Max(apart, Vector2.Zero).Length() < Radius + Spare / 2;
    }

    static Vector2 PlaceOf(Collider thing, float t) =>
        thing.Owner.GetAbove<ChickenObstacle1>() is { } mover ? mover.PlaceAfter(t) + thing.Owner.Position - mover.Owner.Position : thing.Owner.Position;
}
