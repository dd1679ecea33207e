using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>Preferences as JSON: whole numbers without a decimal point, floats with one, texts in quotes.</summary>
static class PrefsFormat
{
    static readonly JsonWriterOptions pretty = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    static readonly JsonWriterOptions compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static byte[] Write(Dictionary<string, object> values) => Write(values!, pretty);

    /// <summary>One line of the journal.</summary>
    public static byte[] Line(IEnumerable<KeyValuePair<string, object?>> changes) => [.. Write(changes, compact), (byte)'\n'];

    public static Dictionary<string, object> Read(byte[] bytes)
    {
        var values = new Dictionary<string, object>();
        Apply(bytes, values);
        return values;
    }

    public static void Apply(string line, Dictionary<string, object> values) => Apply(Encoding.UTF8.GetBytes(line), values);

    static void Apply(byte[] bytes, Dictionary<string, object> values)
    {
        using var document = JsonDocument.Parse(bytes);
        foreach (var entry in document.RootElement.EnumerateObject())
        {
            if (ValueOf(entry.Value) is { } value) values[entry.Name] = value;
            else values.Remove(entry.Name);
        }
    }

    static object? ValueOf(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Number when element.TryGetInt32(out var whole) && !element.GetRawText().Contains('.') => whole,
        JsonValueKind.Number => element.GetSingle(),
        JsonValueKind.String => element.GetString(),
        _ => null,
    };

    static byte[] Write(IEnumerable<KeyValuePair<string, object?>> values, JsonWriterOptions options)
    {
        using var stream = new MemoryStream();
        using (var writer = new Utf8JsonWriter(stream, options))
        {
            writer.WriteStartObject();
            foreach (var (key, value) in values)
            {
                writer.WritePropertyName(key);
                if (value is int whole) writer.WriteNumberValue(whole);
                else if (value is float number && float.IsFinite(number)) writer.WriteRawValue(WithPoint(number));
                else writer.WriteStringValue(value == null ? null : Convert.ToString(value, CultureInfo.InvariantCulture));
            }
            writer.WriteEndObject();
        }
        return stream.ToArray();
    }

    static string WithPoint(float number)
    {
        var text = number.ToString("R", CultureInfo.InvariantCulture);
        return text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0";
    }
}
