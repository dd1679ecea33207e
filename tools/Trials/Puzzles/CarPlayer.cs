using Fazzle;

/// <summary>Plays the car loops: he sends a car when the others leave room at the entry and at every crossing.</summary>
static class CarPlayer
{
    const float Ahead = 0.25f, Entering = 0.1f, Length = 126 / 192f;

    public static void Play(PuzzleTry attempt)
    {
        var (game, player) = ((CarLoop)attempt.Game, attempt.Trial.Player);
        // A hasty one looks only at the entry, and goes as soon as it is free.
        var room = NearestAt(game.Track, player.Haste > 0 ? 0.02f : 1);
        for (var wasFree = true; !attempt.IsOver;)
        {
            attempt.Step();
            if (game.currentCar is not { } next) continue;
            var isFree = game.Driving.TrueForAll(car =>
            {
                var there = (car.way + game.speed * (Ahead + Entering) / game.Track.Length) % 1;
                return room[(int)(there * room.Length) % room.Length] > (LengthOf(car) + LengthOf(next)) * 0.6f + (player.Haste > 0 ? 0 : 0.1f * game.speed);
            });
            // The others go close behind another car, so that the gaps stay wide.
            var isJustFree = isFree && (!wasFree || game.Driving.Count == 0 || player.Haste > 0);
            wasFree = isFree;
            if (!isJustFree && !attempt.IsImpatient) continue;
            attempt.Wait(Ahead - 2 / 60f + attempt.Trial.MissedSeconds());
            if (!attempt.IsOver) attempt.Tap();
            attempt.Wait(player.Reaction);
        }
    }

    static float LengthOf(Car car) => Length * Math.Max(car.paint.Owner.LocalScale.X, car.paint.Owner.LocalScale.Y);

    /// <summary>How near two cars come that drive a share of the track apart, during some part of a lap.</summary>
    static float[] NearestAt(TravelPath track, float lap)
    {
        const int steps = 200;
        var nearest = new float[steps];
        for (var apart = 0; apart < steps; apart++)
        {
            nearest[apart] = float.MaxValue;
            for (var i = 0; i <= steps * lap; i++)
                nearest[apart] = MathF.Min(nearest[apart], Vector2.Distance(track.At(i / (float)steps % 1), track.At((i + apart) / (float)steps % 1)));
        }
        return nearest;
    }
}
