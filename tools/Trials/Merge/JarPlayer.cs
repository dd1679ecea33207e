/// <summary>
/// Chooses where to drop a fruit: onto one of the same size if possible, otherwise next to the next size up, and as low as
/// possible. A player who looks ahead also leaves a good place for the following fruit.
/// </summary>
sealed class JarPlayer(AdventureMode mode, Func<float> doubt, bool looksAhead)
{
    const float Grid = 0.12f;

    /// <summary>Weight of the next fruit's place compared with the current one's; below 1, as much may change until then.</summary>
    const float Later = 0.6f;

    readonly JarEyes eyes = new(mode);

    public float ChooseX(Fruit fruit)
    {
        eyes.Look();
        return Best((int)fruit.fruitType, looksAhead ? (int)mode.nextFruitType : null).X;
    }

    (float X, float Worth) Best(int size, int? next)
    {
        var reach = mode.mapSize.X / 2 - JarEyes.RadiusOf(size);
        var (chosen, best) = (0f, float.MinValue);
        for (var x = -reach; x <= reach; x += Grid)
        {
            var place = eyes.Rest(x, JarEyes.RadiusOf(size), size);
            var worth = Worth(place, size) + doubt();
            if (next is { } after) worth += Later * WorthAfter(place, size, after);
            if (worth > best) (chosen, best) = (x, worth);
        }
        return (chosen, best);
    }

    float WorthAfter(Vector2 place, int size, int next)
    {
        List<JarEyes.Thing> before = [.. eyes.Things];
        eyes.Imagine(place, size);
        var worth = Best(next, null).Worth;
        eyes.Things.Clear();
        eyes.Things.AddRange(before);
        return worth;
    }

    float Worth(Vector2 place, int size)
    {
        var radius = JarEyes.RadiusOf(size);
        var worth = -2.2f * (place.Y - MergeBalance.Current.feel.floor);
        var (merges, harms) = (false, 0);
        foreach (var thing in eyes.Touching(place, radius))
        {
            if (thing.CupSize == size) worth += 25;
            if (thing.IsGoal) harms++;
            if (thing.Size < 0) continue;
            if (thing.Size == size && !merges)
            {
                merges = true;
                worth += 12 + size + Chain(thing, size + 1);
                harms += eyes.Touching(thing.Place, thing.Radius).Count(static t => t.IsGoal);
            }
            else if (thing.Size == size + 1) worth += 3.5f;
            else if (thing.Size > size) worth += 1.5f / (thing.Size - size);
            else if (thing.Size < size) worth -= 2 + 0.5f * (size - thing.Size);
        }
        return worth + (merges ? 8 * harms : 0.5f * harms);
    }

    /// <summary>Returns a bonus if the merged fruit would merge again.</summary>
    float Chain(JarEyes.Thing at, int size) => eyes.Touching(at.Place, at.Radius + 0.1f).Any(t => t.Size == size) ? 6 + size : 0;
}
