using System.Buffers;
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

/// <summary>Converts comma-separated tables to arrays of records and back; each column fills the field of the same name.</summary>
public static class CSVSerializer
{
    const char ByteOrderMark = '\uFEFF';

    /// <summary>Separates the elements of an array within a cell.</summary>
    const char ElementSeparator = '|';

    static readonly SearchValues<char> mustBeQuoted = SearchValues.Create(",\"\r\n");

    public static T[] Deserialize<T>(string text) => Deserialize<T>(ParseCSV(text, ','));

    public static T[] Deserialize<T>(List<string[]> rows) => (T[])CreateArray(typeof(T), rows);

    /// <summary>Reads one record from a table in which each row holds the name and the value of a field.</summary>
    public static T DeserializeIdValue<T>(string text, int id_col = 0, int value_col = 1) =>
        DeserializeIdValue<T>(ParseCSV(text, ','), id_col, value_col);

    public static T DeserializeIdValue<T>(List<string[]> rows, int id_col = 0, int value_col = 1) =>
        (T)CreateIdValue(typeof(T), rows, id_col, value_col);

    /// <summary>
    /// Parses a text into rows. Inside quotes, a doubled or backslash-escaped quote is a literal quote and "\n" a line break;
    /// an empty last cell of a line and blank lines are dropped.
    /// </summary>
    public static List<string[]> ParseCSV(string text, char separator) => new CsvParser(text.TrimStart(ByteOrderMark), separator).Parse();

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
        var record = Activator.CreateInstance(type)!;
        foreach (var field in FieldsOf(type))
        {
            if (table.TryGetValue(field.Name, out var column) && column < cols.Length)
                SetValue(record, field, cols[column]);
        }
        return record;
    }

    static object CreateIdValue(Type type, List<string[]> rows, int id_col, int val_col)
    {
        var record = Activator.CreateInstance(type)!;
        var table = new Dictionary<string, int>();
        for (var r = 1; r < rows.Count; r++)
        {
            if (rows[r][id_col] is { Length: > 0 } name)
                table.Add(name.TrimEnd(' '), r);
        }
        foreach (var field in FieldsOf(type))
        {
            if (!table.TryGetValue(field.Name, out var row)) Log.Info("Miss " + field.Name);
            else if (rows[row].Length > val_col) SetValue(record, field, rows[row][val_col]);
        }
        return record;
    }

    static IEnumerable<FieldInfo> FieldsOf(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static f => !f.IsDefined(typeof(CompilerGeneratedAttribute)))
            .OrderBy(static f => f.MetadataToken);

    static void SetValue(object v, FieldInfo fieldinfo, string value)
    {
        if (string.IsNullOrEmpty(value)) return;
        var type = fieldinfo.FieldType;
        fieldinfo.SetValue(v, type.IsArray ? ParseArray(value, type.GetElementType()!) : ParseValue(value, type));
    }

    static Array ParseArray(string value, Type elementType)
    {
        var pieces = value.Split(ElementSeparator);
        var elements = Array.CreateInstance(elementType, pieces.Length);
        for (var i = 0; i < pieces.Length; i++)
            elements.SetValue(Convert.ChangeType(pieces[i], elementType, CultureInfo.InvariantCulture), i);
        return elements;
    }

    static object ParseValue(string value, Type type)
    {
        if (type.IsEnum) return Enum.Parse(type, value);
        // Numbers with decimals are rounded for integer fields, halves to the nearest even number.
        if (value.Contains('.') && (type == typeof(int) || type == typeof(long) || type == typeof(short)))
            return Convert.ChangeType(float.Parse(value, CultureInfo.InvariantCulture), type, CultureInfo.InvariantCulture);
        return Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Returns a header line and one line for each record, in the format that <see cref="Deserialize{T}(string)"/> reads.
    /// </summary>
    public static string Serialize<T>(IList<T> array)
    {
        var fields = FieldsOf(typeof(T)).ToArray();
        var header = string.Join(",", fields.Select(static f => f.Name));
        return header + "\n" + string.Join("\n", array.Select(LineOf));

        string LineOf(T item) => Line(Array.ConvertAll(fields, field => GetStringValue(item!, field)));
    }

    static string GetStringValue(object v, FieldInfo fieldinfo) => fieldinfo.GetValue(v) switch
    {
        null => "",
        Array elements => string.Join(ElementSeparator, ((IEnumerable)elements).Cast<object?>().Select(TextOf)),
        var value => TextOf(value),
    };

    static string TextOf(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    static string Line(string[] cells)
    {
        for (var i = 0; i < cells.Length; i++)
        {
            // The reader drops an empty cell at the end of a line unless it is quoted.
            if (cells[i].AsSpan().ContainsAny(mustBeQuoted) || (cells[i] == "" && i == cells.Length - 1)) cells[i] = Quoted(cells[i]);
        }
        return string.Join(",", cells);
    }

    static string Quoted(string cell)
    {
        if (cell.Contains("\\n") || cell.EndsWith('\\')) throw new FormatException($"text can't be stored as CSV: {cell}");
        return "\"" + cell.Replace("\"", "\\\"") + "\"";
    }
}
