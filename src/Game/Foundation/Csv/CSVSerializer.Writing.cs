using System.Buffers;

public static partial class CSVSerializer
{
    static readonly SearchValues<char> mustBeQuoted = SearchValues.Create(",\"\r\n");

    /// <summary>
    /// Returns a header line and one line for each record, in the format that <see cref="Deserialize{T}(string)"/> reads.
    /// </summary>
    public static string Serialize<T>(IList<T> array)
    {
        var fields = FieldsOf(typeof(T)).ToArray();
        var header = string.Join(",", fields.Select(static f => f.Name));
        return header + "\n" + string.Join("\n", array.Select(v => Line(fields.Select(f => GetStringValue(v!, f)).ToArray())));
    }

    static string Line(string[] cells)
    {
        for (var i = 0; i < cells.Length; i++)
            // The reader drops an empty cell at the end of a line unless it is quoted.
            cells[i] = cells[i].AsSpan().ContainsAny(mustBeQuoted) || cells[i] == "" && i == cells.Length - 1 ? Quoted(cells[i]) : cells[i];
        return string.Join(",", cells);
    }

    static string Quoted(string cell)
    {
        if (cell.Contains("\\n") || cell.EndsWith('\\')) throw new FormatException($"text can't be stored as CSV: {cell}");
        return "\"" + cell.Replace("\"", "\\\"") + "\"";
    }
}
