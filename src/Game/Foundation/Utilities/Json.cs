using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Foundation;

/// <summary>
/// Converts objects to JSON and back. Public fields are included, enums are numbers, and letters of any script stay readable.
/// </summary>
public static class Json
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowReadingFromString | JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, options);

    /// <summary>
    /// Reads text from outside or from possibly damaged files. If it doesn't fit the type, logs a warning and returns false.
    /// </summary>
    public static bool TryRead<T>(string text, string name, out T? value)
    {
        try
        {
            value = Read<T>(text);
            return true;
        }
        catch (JsonException e)
        {
            Log.Warn($"{name} can't be read: {e.MessageWithPosition()}");
            value = default;
            return false;
        }
    }

    /// <summary>Reads an object. Throws a <see cref="JsonException"/> if the text doesn't fit the type.</summary>
    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, options);

    /// <summary>Warms up the serialiser for some types; otherwise the first use of each would delay a frame by some milliseconds.</summary>
    public static void WarmUp(params ReadOnlySpan<Type> types)
    {
        foreach (var type in types)
        {
            var json = JsonSerializer.Serialize(Activator.CreateInstance(type), type, options);
            JsonSerializer.Deserialize(json, type, options);
        }
    }
}
