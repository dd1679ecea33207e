using Fazzle;

/// <summary>Hops from platform to platform: simulates hops of different lengths, and takes the farthest safe one.</summary>
sealed class ChickenPlayer(PuzzleTry attempt)
{
    const float Step = 0.02f, Radius = 0.4f, Gravity = 3 * 9.81f, WonX = 1000;

    readonly ChickenVoice1 game = attempt.GameAs<ChickenVoice1>();
    readonly List<BoxCollider> ground =
        [.. attempt.Game.Owner.GetAllBelow<BoxCollider>().Where(static c => c.Owner.Layer == Chicken1.GroundLayer)];
    readonly List<Collider> dangers = [.. attempt.Game.Owner.GetAllBelow<Collider>().Where(static c => c.Owner.Tag == Chicken1.LoseZone)];
    readonly List<Collider> winZones = [.. attempt.Game.Owner.GetAllBelow<Collider>().Where(static c => c.Owner.Tag == Chicken1.WinZone)];

    /// <summary>How fast each hazard rotates, in degrees per second.</summary>
    readonly Dictionary<Collider, float> rotationSpeeds = [];
    float lastHop;

    /// <summary>Whether the player has waited so long that shorter and riskier hops will do.</summary>
    bool IsImpatient => attempt.Seconds - lastHop > 2.5f;

    /// <summary>Safety margin in seconds, plus a frame, by which a hop may turn out longer.</summary>
    float Margin => (attempt.Trial.Player.SafetyMargin + Trial.FrameSeconds) * (IsImpatient ? 0.3f : 1);

    public void Play()
    {
        var fadeSeconds = attempt.Voice == null ? 0 : Voice.SecondsToFade;
        MeasureRotations(0.5f);
        while (!attempt.IsOver)
        {
            if (!game.chick.isGround || MathF.Abs(game.chick.rb.Velocity.X - game.chick.groundSpeed) > 0.3f)
            {
                attempt.Step();
                continue;
            }

            var start = game.chick.Owner.Position;
            var best = 0f;
            var reach = start.X + (IsImpatient ? 0.2f : 1);
            for (var hold = fadeSeconds + 0.06f; hold < 1.2f; hold += 0.04f)
            {
                var end = SimulateHop(start, hold, PuzzleTry.TapDelay);
                var isSafe = SimulateHop(start, hold - Margin / 2, PuzzleTry.TapDelay).X > 0
                    && SimulateHop(start, hold + Margin / 2, PuzzleTry.TapDelay + Margin / 2).X > 0;
                if (isSafe && end.X > reach && HasNextHop(end, hold))
                {
                    best = hold;
                    reach = end.X;
                }
            }
            if (best == 0)
            {
                attempt.Wait(0.06f);
                continue;
            }

            lastHop = attempt.Seconds;
            attempt.Press();
            attempt.Wait(Math.Max(0.03f, best - fadeSeconds + attempt.Trial.TimingError() / 2));
            attempt.Lift();
            attempt.Wait(0.1f);
        }
    }

    void MeasureRotations(float seconds)
    {
        var before = dangers.ConvertAll(static d => d.Owner.LocalRotation);
        attempt.Wait(seconds);
        for (var i = 0; i < dangers.Count; i++) rotationSpeeds[dangers[i]] = (dangers[i].Owner.LocalRotation - before[i]) / seconds;
    }

    /// <summary>Returns whether another hop from this position will be possible within a few seconds.</summary>
    bool HasNextHop(Vector2 position, float after)
    {
        if (position.X == WonX) return true;
        for (var later = 0.6f; later < 3.2f; later += 0.4f)
        {
            for (var hold = 0.1f; hold < 1.2f; hold += 0.08f)
            {
                if (SimulateHop(position, hold, after + later).X > position.X + 0.2f)
                    return true;
            }
        }
        return false;
    }

    /// <summary>Simulates a hop and returns where it ends; far to the left if it fails.</summary>
    Vector2 SimulateHop(Vector2 position, float hold, float delay)
    {
        const float longest = 2.5f, restSeconds = 0.35f;
        var failed = new Vector2(-1000);
        if (winZones.Exists(w => Vector2.Distance(w.Owner.Position, position) < 1)) return position with { X = WonX };

        var velocity = new Vector2(position == game.chick.Owner.Position ? game.chick.groundSpeed : 0, 0);
        var isLifted = true;
        var landed = 0f;
        for (var t = delay; t < delay + longest; t += Step)
        {
            var isHeld = t - delay < hold;
            if (isHeld) velocity.X = Math.Min(4, velocity.X + game.walkForce * Step);
            else if (landed == 0) velocity.X = 1;
            isLifted &= isHeld && velocity.Y < game.maxRiseSpeed;
            velocity.Y += ((isLifted ? game.forceJump : 0) - Gravity) * Step;
            var before = position;
            position += velocity * Step;

            if (winZones.Exists(w => Vector2.Distance(PositionOf(w, t), position) < 0.9f)) return position with { X = WonX };
            if (dangers.Exists(d => Hurts(d, position + new Vector2(0, Radius), t))) return failed;
            var carrier = isLifted || velocity.Y > 0 ? null : ground.Find(g => Carries(g, before, position, t));
            if (carrier == null)
            {
                if (landed > 0 && isHeld) return failed;
                continue;
            }

            // While a finger stays down, the chicken keeps running; a voice would make it hop again.
            if (isHeld && attempt.Voice != null) return failed;
            var speed = (PositionOf(carrier, t + Step) - PositionOf(carrier, t)).X / Step;
            position.Y = PositionOf(carrier, t).Y;
            velocity = new Vector2(isHeld ? velocity.X : speed, 0);
            landed += Step;
            if (landed > restSeconds && !isHeld) return position;
        }
        return failed;
    }

    bool Carries(BoxCollider box, Vector2 previous, Vector2 current, float t)
    {
        var top = PositionOf(box, t);
        return MathF.Abs(current.X - top.X) < box.Size.X / 2 - Margin / 2 && current.Y <= top.Y + 0.02f && previous.Y >= top.Y - 0.15f;
    }

    bool Hurts(Collider danger, Vector2 center, float t)
    {
        var halfSize = danger is BoxCollider box ? box.Size / 2 : new Vector2(((CircleCollider)danger).Radius);
        var rotation = Matrix3x2.CreateRotation(-(danger.Owner.LocalRotation + rotationSpeeds[danger] * t) * MathF.PI / 180);
        var separation = Vector2.Abs(Vector2.Transform(center - PositionOf(danger, t), rotation) - danger.Offset) - halfSize;
        return Vector2.Max(separation, Vector2.Zero).Length() < Radius + Margin / 2;
    }

    static Vector2 PositionOf(Collider item, float t) =>
        item.Owner.FindAbove<ChickenObstacle1>() is { } obstacle
            ? obstacle.PositionAfter(t) + item.Owner.Position - obstacle.Owner.Position
            : item.Owner.Position;
}
