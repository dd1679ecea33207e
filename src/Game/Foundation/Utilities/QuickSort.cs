namespace master;

/// <summary>Sorts a list in place; equal elements may change their order.</summary>
public static class QuickSort<T>
{
    public static void Sort(IList<T> _sortData, DelegateBool<T> _condition) => Sort(_sortData, _condition, 0, _sortData.Count - 1);

    static void Sort(IList<T> data, DelegateBool<T> condition, int low, int high)
    {
        if (low >= high) return;
        var index = low;
        for (var j = low; j < high; j++)
        {
            if (!condition(data[j], data[high])) continue;
            data.Swap(index, j);
            index++;
        }
        data.Swap(index, high);
        Sort(data, condition, low, index - 1);
        Sort(data, condition, index + 1, high);
    }
}
