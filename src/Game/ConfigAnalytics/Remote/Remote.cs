using System.Globalization;
using MyJson;
using Platform;

namespace duzero.sdk;

/// <summary>Reads remote values as the type they must have; any other type throws a <see cref="FormatException"/>.</summary>
static class Remote
{
    /// <summary>Longer values are ignored: no setting needs them, and each start would have to load them again.</summary>
    const int MaxLength = 200_000;

    /// <summary>Returns whether a value is set. An empty one counts as not set.</summary>
    public static bool Has(string key, out string text)
    {
        text = RemoteConfig.Service.GetValue(key);
        if (text.Length <= MaxLength) return text.Length > 0;
        Log.Warn($"mysdk: fir remote value too long, ignored: {key}, {text.Length} characters");
        return false;
    }

    /// <summary>Returns the members of a JSON object in order, or none if the value is not set.</summary>
    public static Dictionary<string, object?> Members(string key) =>
        Has(key, out var text) ? Object(JsonDecoder.DecodeText(text), key) : [];

    public static Dictionary<string, object?> Object(object? value, string name) =>
        value as Dictionary<string, object?> ?? throw new FormatException(name + " isn't a JSON object");

    public static List<object?> List(object? value, string name) =>
        value as List<object?> ?? throw new FormatException(name + " isn't a JSON array");

    public static int Int(object? value) =>
        value is double or string
            ? Convert.ToInt32(value, CultureInfo.InvariantCulture)
            : throw new FormatException($"{value ?? "null"} isn't a number");

    public static string Text(object? value) => value switch
    {
        string text => text,
        null => "",
        _ => throw new FormatException(value + " isn't a string"),
    };
}
