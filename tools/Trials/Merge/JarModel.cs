using Merge;

/// <summary>The merge game's jar as a player sees it: predicts where a dropped fruit comes to rest, and what it touches.</summary>
sealed class JarModel(AdventureMode mode)
{
    const float Step = 0.06f, TouchTolerance = 0.06f, BoxRadius = 0.44f;
    const int MaxRollSteps = 60;

    public List<Item> Items { get; } = [];

    public void Refresh()
    {
        Items.Clear();
        foreach (var fruit in mode.ListFruit)
        {
            if (!fruit.inIce && !fruit.hasCollided)
                Items.Add(new Item(fruit.position, fruit.Radius(), (int)fruit.fruitType, IsGoal: false, CupSize: -1));
        }
        foreach (var item in mode.itemContainer.GetAllBelow<BaseItem>())
        {
            if (item.inIce || item is ChainMission) continue;
            var radius = BoxRadius * item.Owner.LocalScale.X * (item is Ice ? 1.5f : 1);
            var cupSize = item is Cup cup ? (int)cup.fruitType : -1;
            Items.Add(new Item(item.Owner.Position, radius, Size: -1, IsGoal: item is not Cup, cupSize));
        }
    }

    /// <summary>Adds a fruit at a position, with all merges that would follow.</summary>
    public void PlaceFruit(Vector2 position, int size)
    {
        while (true)
        {
            var radius = RadiusOf(size);
            var match = Items.FindIndex(item => item.Size == size && Touches(item, position, radius));
            if (match < 0 || size == MergeBalance.Current.fruits.Length - 1)
            {
                Items.Add(new Item(position, radius, size, IsGoal: false, CupSize: -1));
                return;
            }
            // The merged fruit takes the lower position.
            if (Items[match].Position.Y < position.Y) position = Items[match].Position;
            Items.RemoveAt(match);
            size++;
        }
    }

    public static float RadiusOf(int size) => MergeBalance.Current.fruits[size].scale;

    /// <summary>
    /// Returns where a fruit dropped at x comes to rest: it rolls into the next hollow, or stops at a fruit of the same size.
    /// </summary>
    public Vector2 RestingPosition(float x, float radius, int size)
    {
        var reach = mode.mapSize.X / 2 - radius;
        var (y, support) = FindSupport(x, radius);
        for (var i = 0; i < MaxRollSteps && support is { } item && !TouchesSameSize(new Vector2(x, y), radius, size); i++)
        {
            var next = Math.Clamp(x + (x < item.Position.X ? -Step : Step), -reach, reach);
            var (lower, other) = FindSupport(next, radius);
            if (next == x || lower >= y) break;
            x = next;
            y = lower;
            support = other;
        }
        return new Vector2(x, y);
    }

    public IEnumerable<Item> Touching(Vector2 position, float radius) =>
        Items.Where(item => Touches(item, position, radius));

    static bool Touches(Item item, Vector2 position, float radius) =>
        Vector2.Distance(item.Position, position) < item.Radius + radius + TouchTolerance;

    bool TouchesSameSize(Vector2 position, float radius, int size)
    {
        foreach (var item in Items)
        {
            if ((item.Size == size || item.CupSize == size) && Touches(item, position, radius)) return true;
        }
        return false;
    }

    (float Y, Item? Support) FindSupport(float x, float radius)
    {
        var height = MergeBalance.Current.feel.floor + radius;
        Item? support = null;
        foreach (var item in Items)
        {
            var dx = MathF.Abs(x - item.Position.X);
            var radii = item.Radius + radius;
            if (dx >= radii) continue;
            var y = item.Position.Y + MathF.Sqrt(radii * radii - dx * dx);
            if (y > height)
            {
                height = y;
                support = item;
            }
        }
        return (height, support);
    }

    /// <summary>An object in the jar, treated as round.</summary>
    /// <param name="Size">Size of a fruit, counted from 0; -1 for everything else.</param>
    /// <param name="CupSize">Size of the fruit that a cup needs; -1 for everything else.</param>
    public readonly record struct Item(Vector2 Position, float Radius, int Size, bool IsGoal, int CupSize);
}
