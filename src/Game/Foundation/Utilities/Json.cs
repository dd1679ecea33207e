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

    /// <summary>Throws a <see cref="JsonException"/> where the text does not fit the type.</summary>
    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, options);
}
