public static partial class UIExtention
{
    /// <summary>A button that can't be tapped shows it.</summary>
    public static void SetInteractable(this Button bt, bool interactable) => bt.Interactable = interactable;

    /// <summary>Sum of the elements from one position to another, both included, as far as there are any.</summary>
    public static int SumRange(this IList<int> collection, int min, int max)
    {
        var sum = 0;
        for (var i = Math.Max(min, 0); i <= max && i < collection.Count; i++) sum += collection[i];
        return sum;
    }

    /// <summary>The element at a position, or the first or last one beyond the ends; null in an empty list.</summary>
    public static T? Nearest<T>(this IReadOnlyList<T> list, int index) where T : class =>
        list.Count == 0 ? null : list[Math.Clamp(index, 0, list.Count - 1)];

    public static int IndexOf<T>(this IEnumerable<T> collection, Func<T, bool> predicate)
    {
        var index = 0;
        foreach (var element in collection)
        {
            if (predicate(element)) return index;
            index++;
        }
        return -1;
    }
}
