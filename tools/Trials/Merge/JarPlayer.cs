/// <summary>Chooses where to drop the next fruit: onto its like if it can, beside the next size if not, and low rather than high.</summary>
sealed class JarPlayer(AdventureMode mode, Func<float> doubt)
{
    const float Grid = 0.12f;

    readonly JarEyes eyes = new(mode);

    public float ChooseX(Fruit fruit)
    {
        eyes.Look();
        var reach = mode.mapSize.X / 2 - fruit.Radius();
        var (best, chosen) = (float.MinValue, 0f);
        for (var x = -reach; x <= reach; x += Grid)
        {
            var worth = Worth(eyes.Rest(x, fruit.Radius(), (int)fruit.fruitType), fruit) + doubt();
            if (worth > best) (best, chosen) = (worth, x);
        }
        return chosen;
    }

    float Worth(Vector2 place, Fruit fruit)
    {
        var size = (int)fruit.fruitType;
        var worth = -2.2f * (place.Y - MergeBalance.Current.feel.floor);
        var (merges, harms) = (false, 0);
        foreach (var thing in eyes.Touching(place, fruit.Radius()))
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

    /// <summary>What the merged fruit would merge with in its turn.</summary>
    float Chain(JarEyes.Thing at, int size) => eyes.Touching(at.Place, at.Radius + 0.1f).Any(t => t.Size == size) ? 6 + size : 0;
}
