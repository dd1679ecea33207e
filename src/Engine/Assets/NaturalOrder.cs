namespace Engine;

/// <summary>Compares names as people count: "Game2" before "Game10".</summary>
public static class NaturalOrder
{
    public static int Compare(string a, string b)
    {
        var i = 0;
        var j = 0;
        while (i < a.Length && j < b.Length)
        {
            if (char.IsAsciiDigit(a[i]) && char.IsAsciiDigit(b[j]))
            {
                var first = ReadDigits(a, ref i);
                var second = ReadDigits(b, ref j);
                var byNumber = first.Length != second.Length
                    ? first.Length - second.Length
                    : first.CompareTo(second, StringComparison.Ordinal);
                if (byNumber != 0) return byNumber;
            }
            else if (a[i] != b[j])
            {
                return a[i] - b[j];
            }
            else
            {
                i++;
                j++;
            }
        }
        return (a.Length - i) - (b.Length - j);
    }

    /// <summary>Returns the digits of the number at an index, without leading zeros, and moves the index past them.</summary>
    static ReadOnlySpan<char> ReadDigits(string text, ref int index)
    {
        while (index < text.Length - 1 && text[index] == '0' && char.IsAsciiDigit(text[index + 1])) index++;
        var start = index;
        while (index < text.Length && char.IsAsciiDigit(text[index])) index++;
        return text.AsSpan(start, index - start);
    }
}
