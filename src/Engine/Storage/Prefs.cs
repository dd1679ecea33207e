using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>
/// The preference store: whole numbers, floats and texts by key. A read of another kind converts where the text allows
/// and otherwise gives the default. Changes reach the disk within a second, on pause and on exit.
/// </summary>
public static class Prefs
{
    const string FileName = "preferences.json";
    const string LastGood = "preferences.last.json";
    const double SaveAfter = 1;

    static Dictionary<string, object>? values;
    static bool changed;
    static double changedAt;

    public static int GetInt(string key, int fallback = 0) => Values.GetValueOrDefault(key) switch
    {
        int number => number,
        float number => float.IsFinite(number) && Math.Abs(number) < int.MaxValue ? (int)number : fallback,
        string text when int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) => number,
        string text when float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            && float.IsFinite(number) && Math.Abs(number) < int.MaxValue => (int)number,
        _ => fallback,
    };

    public static float GetFloat(string key, float fallback = 0) => Values.GetValueOrDefault(key) switch
    {
        float number => number,
        int number => number,
        string text when float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) => number,
        _ => fallback,
    };

    public static string GetString(string key, string fallback = "") => Values.GetValueOrDefault(key) switch
    {
        string text => text,
        int number => number.ToString(CultureInfo.InvariantCulture),
        float number => number.ToString(CultureInfo.InvariantCulture),
        _ => fallback,
    };

    public static void SetInt(string key, int value) => Set(key, value);
    public static void SetFloat(string key, float value) => Set(key, value);
    public static void SetString(string key, string? value) => Set(key, value ?? "");

    public static bool Has(string key) => Values.ContainsKey(key);

    public static void Delete(string key)
    {
        if (Values.Remove(key)) MarkChanged();
    }

    public static void DeleteAll()
    {
        Values.Clear();
        MarkChanged();
    }

    /// <summary>Writes what has changed now.</summary>
    public static void Save()
    {
        if (!changed || values == null) return;
        using var stream = new MemoryStream();
        using (var writer = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true }))
        {
            writer.WriteStartObject();
            foreach (var (key, value) in values)
            {
                if (value is int whole) writer.WriteNumber(key, whole);
                else if (value is float number) writer.WriteString(key, "f:" + number.ToString("R", CultureInfo.InvariantCulture));
                else writer.WriteString(key, "s:" + value);
            }
            writer.WriteEndObject();
        }
        try
        {
            var bytes = stream.ToArray();
            DataFolder.Write(FileName, bytes);
            DataFolder.Write(LastGood, bytes);
            changed = false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("the preferences can't be written", e);
        }
    }

    internal static void SaveIfDue()
    {
        if (changed && Time.RealNow - changedAt >= SaveAfter) Save();
    }

    /// <summary>Forgets what is in memory; the next read takes it from the data folder.</summary>
    internal static void Clear()
    {
        values = null;
        changed = false;
    }

    static Dictionary<string, object> Values => values ??= Load(FileName) ?? Load(LastGood) ?? [];

    static void Set(string key, object value)
    {
        if (Values.TryGetValue(key, out var old) && old.Equals(value)) return;
        Values[key] = value;
        MarkChanged();
    }

    static void MarkChanged()
    {
        if (!changed) changedAt = Time.RealNow;
        changed = true;
    }

    static Dictionary<string, object>? Load(string file)
    {
        if (DataFolder.Read(file) is not { } bytes) return null;
        try
        {
            var found = new Dictionary<string, object>();
            using var document = JsonDocument.Parse(bytes);
            foreach (var entry in document.RootElement.EnumerateObject())
            {
                if (entry.Value.ValueKind == JsonValueKind.Number) found[entry.Name] = entry.Value.GetInt32();
                else if (entry.Value.GetString() is { } text)
                    found[entry.Name] = text.StartsWith("f:", StringComparison.Ordinal) ? float.Parse(text.AsSpan(2), CultureInfo.InvariantCulture) : text[2..];
            }
            return found;
        }
        catch (Exception e) when (e is JsonException or FormatException or ArgumentException or InvalidOperationException)
        {
            DataFolder.KeepAside(file);
            return null;
        }
    }
}
