using System.Reflection;
using System.Runtime.CompilerServices;

/// <summary>Converts comma-separated tables to arrays of records and back; each column fills the field of the same name.</summary>
public static partial class CSVSerializer
{
    public static T[] Deserialize<T>(string text) => Deserialize<T>(ParseCSV(text, ','));

    public static T[] Deserialize<T>(List<string[]> rows) => (T[])CreateArray(typeof(T), rows);

    /// <summary>Reads one record from a table in which each row holds the name and the value of a field.</summary>
    public static T DeserializeIdValue<T>(string text, int id_col = 0, int value_col = 1) =>
        DeserializeIdValue<T>(ParseCSV(text, ','), id_col, value_col);

    public static T DeserializeIdValue<T>(List<string[]> rows, int id_col = 0, int value_col = 1) =>
        (T)CreateIdValue(typeof(T), rows, id_col, value_col);

    static Array CreateArray(Type type, List<string[]> rows)
    {
        if (rows.Count == 0) throw new FormatException("the table has no header row");
        var table = HeaderMap(rows[0]);
        var records = Array.CreateInstance(type, rows.Count - 1);
        for (var r = 1; r < rows.Count; r++) records.SetValue(Create(rows[r], table, type), r - 1);
        return records;
    }

    /// <summary>Maps each column's name to its index, and also the letters and digits of the name in lower case.</summary>
    static Dictionary<string, int> HeaderMap(string[] header)
    {
        var table = new Dictionary<string, int>();
        for (var c = 0; c < header.Length; c++)
        {
            table.Add(header[c], c);
            table.TryAdd(string.Concat(header[c].Where(char.IsAsciiLetterOrDigit)).ToLowerInvariant(), c);
        }
        return table;
    }

    static object Create(string[] cols, Dictionary<string, int> table, Type type)
    {
        var v = Activator.CreateInstance(type)!;
        foreach (var fieldinfo in FieldsOf(type))
            if (table.TryGetValue(fieldinfo.Name, out var column) && column < cols.Length)
                SetValue(v, fieldinfo, cols[column]);
        return v;
    }

    static object CreateIdValue(Type type, List<string[]> rows, int id_col, int val_col)
    {
        var v = Activator.CreateInstance(type)!;
        var table = new Dictionary<string, int>();
        for (var r = 1; r < rows.Count; r++)
            if (rows[r][id_col] is { Length: > 0 } name)
                table.Add(name.TrimEnd(' '), r);
        foreach (var fieldinfo in FieldsOf(type))
        {
            if (!table.TryGetValue(fieldinfo.Name, out var row)) Log.Info("Miss " + fieldinfo.Name);
            else if (rows[row].Length > val_col) SetValue(v, fieldinfo, rows[row][val_col]);
        }
        return v;
    }

    static IEnumerable<FieldInfo> FieldsOf(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static f => !f.IsDefined(typeof(CompilerGeneratedAttribute)))
            .OrderBy(static f => f.MetadataToken);
}
