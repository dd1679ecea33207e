namespace master;

/// <summary>Sorts lists by a condition. Nothing in the game uses this.</summary>
public static class SortCtrl
{
    public static void Sort<T>(IList<T> _sortData, DelegateBool<T> _condition, ESortType _typeSort)
    {
        if (_typeSort == ESortType.QuickSort) QuickSort<T>.Sort(_sortData, _condition);
    }

    public enum ESortType { QuickSort }
}
