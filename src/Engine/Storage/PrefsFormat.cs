/*
 * Converts preferences to and from JSON, both the whole store and single journal lines. Reading a
 * store means applying it as changes to an empty dictionary, so both share one parser, in which
 * null removes a key. The spelling of a number carries its type, so the writer decides whether it
 * comes back as an int or a float.
 */
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>Preferences as JSON: whole numbers without a decimal point, floats with one, texts in quotes.</summary>
static class PrefsFormat
{
    static readonly JsonWriterOptions pretty = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    /// <summary>
    /// Without indentation, and with line breaks in texts escaped, a set of changes stays on one
    /// line, as the journal is split at line breaks.
    /// </summary>
    static readonly JsonWriterOptions compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static byte[] Write(Dictionary<string, object> values) => Write(values!, pretty);

    /// <summary>Returns one line of the journal.</summary>
    public static byte[] Line(IEnumerable<KeyValuePair<string, object?>> changes) => [.. Write(changes, compact), (byte)'\n'];

    /// <summary>Returns null if the data is damaged.</summary>
    public static Dictionary<string, object>? Read(byte[] bytes)
    {
        var values = new Dictionary<string, object>();
        return TryApply(bytes, values) ? values : null;
    }

    /// <summary>Applies the changes of a journal line; returns false, changing nothing, if it is damaged.</summary>
    public static bool TryApply(string line, Dictionary<string, object> values) => TryApply(Encoding.UTF8.GetBytes(line), values);

    static bool TryApply(byte[] bytes, Dictionary<string, object> values)
    {
        try
        {
            using var document = JsonDocument.Parse(bytes);
            if (document.RootElement.ValueKind != JsonValueKind.Object) return false;
            // The list is complete before the first change, as decoding a text can still throw; a
            // lazy query could leave a damaged line half applied.
            var changes = document.RootElement.EnumerateObject().Select(static e => (e.Name, Value: ValueOf(e.Value))).ToList();
            foreach (var (name, value) in changes)
            {
                if (value != null) values[name] = value;
                else values.Remove(name);
            }
            return true;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            return false;
        }
    }

    /// <summary>
    /// 3 becomes an int, 3.0 a float, and 3000000000 also a float, as it exceeds an int. Booleans,
    /// arrays and objects count as null.
    /// </summary>
    static object? ValueOf(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Number when element.TryGetInt32(out var integer) && !element.GetRawText().Contains('.') => integer,
        JsonValueKind.Number => element.GetSingle(),
        JsonValueKind.String => element.GetString(),
        _ => null,
    };

    static byte[] Write(IEnumerable<KeyValuePair<string, object?>> values, JsonWriterOptions options)
    {
        using var stream = new MemoryStream();
        // Disposing the writer flushes it, so this block must end before the stream is copied.
        using (var writer = new Utf8JsonWriter(stream, options))
        {
            writer.WriteStartObject();
            foreach (var (key, value) in values)
            {
                writer.WritePropertyName(key);
                // JSON has no NaN or infinity; such floats end up as texts.
                if (value is int integer) writer.WriteNumberValue(integer);
                else if (value is float number && float.IsFinite(number)) writer.WriteRawValue(WithDecimalPoint(number));
                else writer.WriteStringValue(value == null ? null : Convert.ToString(value, CultureInfo.InvariantCulture));
            }
            writer.WriteEndObject();
        }
        return stream.ToArray();
    }

    static string WithDecimalPoint(float number)
    {
        // 2 becomes 2.0, while 1.5 and 1E+10 stay as they are.
        var text = number.ToString("R", CultureInfo.InvariantCulture);
        return text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0";
    }
}
