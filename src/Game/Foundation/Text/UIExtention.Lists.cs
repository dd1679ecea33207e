public static partial class UIExtention
{
    /// <summary>Enables or disables a button; a disabled one is dimmed.</summary>
    public static void SetInteractable(this Button bt, bool interactable) => bt.Interactable = interactable;

    /// <summary>Returns the sum of the elements from one index to another, inclusive. Indices outside the list are skipped.</summary>
    public static int SumRange(this IList<int> collection, int min, int max)
    {
        var sum = 0;
        for (var i = Math.Max(min, 0); i <= max && i < collection.Count; i++) sum += collection[i];
        return sum;
    }

    /// <summary>Returns the element at an index clamped to the list, or null if the list is empty.</summary>
    public static T? ElementAtClamped<T>(this IReadOnlyList<T> list, int index) where T : class =>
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
