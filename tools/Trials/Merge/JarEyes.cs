/// <summary>The merge game's jar as a player sees it: predicts where a dropped fruit comes to rest, and what it touches.</summary>
sealed class JarEyes(AdventureMode mode)
{
    const float Step = 0.06f, Near = 0.06f, BoxHalf = 0.44f;
    const int LongestRoll = 60;

    /// <summary>An object in the jar, treated as round; the size counts from 0 for fruits, and is -1 for everything else.</summary>
    public readonly record struct Thing(Vector2 Place, float Radius, int Size, bool IsGoal, bool IsCup, int CupSize);

    public List<Thing> Things { get; } = [];

    public void Look()
    {
        Things.Clear();
        foreach (var fruit in mode.ListFruit)
            if (!fruit.inIce && !fruit.hasCollided)
                Things.Add(new Thing(fruit.position, fruit.Radius(), (int)fruit.fruitType, false, false, -1));
        foreach (var item in mode.itemContainer.GetAllBelow<BaseItem>())
        {
            if (item.inIce || item is ChainMission) continue;
            var cup = item as Cup;
            Things.Add(new Thing(item.Owner.Position, BoxHalf * item.Owner.LocalScale.X * (item is Ice ? 1.5f : 1), -1, cup == null, cup != null, cup == null ? -1 : (int)cup.fruitType));
        }
    }

    /// <summary>Adds a fruit at a place, with all merges that would follow.</summary>
    public void Imagine(Vector2 place, int size)
    {
        while (true)
        {
            var radius = RadiusOf(size);
            var like = Things.FindIndex(thing => thing.Size == size && Vector2.Distance(thing.Place, place) < thing.Radius + radius + Near);
            if (like < 0 || size == MergeBalance.Current.fruits.Length - 1)
            {
                Things.Add(new Thing(place, radius, size, false, false, -1));
                return;
            }
            // The merged fruit takes the lower place.
            if (Things[like].Place.Y < place.Y) place = Things[like].Place;
            Things.RemoveAt(like);
            size++;
        }
    }

    public static float RadiusOf(int size) => MergeBalance.Current.fruits[size].scale;

    /// <summary>Returns where a fruit dropped at x comes to rest: it rolls into the next hollow, or stops at one of its own size.</summary>
    public Vector2 Rest(float x, float radius, int size)
    {
        var reach = mode.mapSize.X / 2 - radius;
        var (y, under) = Lands(x, radius);
        for (var i = 0; i < LongestRoll && under is { } thing && !Meets(new Vector2(x, y), radius, size); i++)
        {
            var next = Math.Clamp(x + (x < thing.Place.X ? -Step : Step), -reach, reach);
            var (lower, other) = Lands(next, radius);
            if (next == x || lower >= y) break;
            (x, y, under) = (next, lower, other);
        }
        return new Vector2(x, y);
    }

    public IEnumerable<Thing> Touching(Vector2 place, float radius) =>
        Things.Where(thing => Vector2.Distance(thing.Place, place) < thing.Radius + radius + Near);

    bool Meets(Vector2 place, float radius, int size)
    {
        foreach (var thing in Things)
            if ((thing.Size == size || thing.CupSize == size) && Vector2.Distance(thing.Place, place) < thing.Radius + radius + Near)
                return true;
        return false;
    }

    (float Y, Thing? Under) Lands(float x, float radius)
    {
        var (height, under) = (MergeBalance.Current.feel.floor + radius, (Thing?)null);
        foreach (var thing in Things)
        {
            var (aside, together) = (MathF.Abs(x - thing.Place.X), thing.Radius + radius);
            if (aside >= together) continue;
            var y = thing.Place.Y + MathF.Sqrt(together * together - aside * aside);
            if (y > height) (height, under) = (y, thing);
        }
        return (height, under);
    }
}
