using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

/// <summary>Objects as JSON text: public fields count, enumerations are numbers, letters of every script stay readable.</summary>
public static class Json
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowReadingFromString | JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, options);

    /// <summary>For what comes from outside or may be damaged: false when it doesn't fit the type, which the log then tells.</summary>
    public static bool TryRead<T>(string text, string what, out T? value)
    {
        try
        {
            value = Read<T>(text);
            return true;
        }
        catch (JsonException e)
        {
            Log.Warn($"{what} can't be read: {e.WithPlace()}");
            value = default;
            return false;
        }
    }

    /// <summary>Throws a <see cref="JsonException"/> where the text does not fit the type.</summary>
    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, options);

    /// <summary>Finds out how some types are written and read: a frame would wait some milliseconds for the first of each.</summary>
    public static void Learn(params ReadOnlySpan<Type> types)
    {
        foreach (var type in types) JsonSerializer.Deserialize(JsonSerializer.Serialize(Activator.CreateInstance(type), type, options), type, options);
    }
}
