/// <summary>Picks items at random, with probabilities proportional to their weights. Nothing in the game uses this.</summary>
public sealed class WeightedRandomList<T>
{
    /// <summary>The number up to which a float represents every integer.</summary>
    const int Steps = 1 << 24;

    public List<Pair> list = [];

    public int Count => list.Count;

    public void Add(T item, float weight) => list.Add(new(item, weight));

    public T? GetRandom() => At(Dice.Shared.Next(Steps + 1) / (float)Steps);

    /// <summary>Returns the item at a fraction (0 to 1) of the total weight.</summary>
    internal T? At(float fraction)
    {
        var total = 0f;
        foreach (var pair in list) total += pair.weight;
        var target = total * fraction;
        var sum = 0f;
        foreach (var pair in list)
        {
            sum += pair.weight;
            if (sum >= target) return pair.item;
        }
        return default;
    }

    public struct Pair(T item, float weight)
    {
        public T item = item;
        public float weight = weight;
    }
}
