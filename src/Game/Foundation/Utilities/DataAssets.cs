using System.Text.Json;
using System.Text.Json.Serialization;

/// <summary>Tables among the game's assets: a JSON file becomes an object. Pictures stand in it by path, enumerations by name, colours as "#RRGGBB".</summary>
public static class DataAssets
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Converters = { new JsonStringEnumConverter(), new SpriteByPath(), new ColorByHex() },
    };

    /// <summary>The object from "path.json", or null when there is no such asset.</summary>
    public static T? Load<T>(string path) where T : class =>
        Assets.Text(path + ".json") is { } text ? JsonSerializer.Deserialize<T>(text, options) : null;

    sealed class SpriteByPath : JsonConverter<Sprite>
    {
        public override Sprite? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Assets.Sprite(reader.GetString()!);
        public override void Write(Utf8JsonWriter writer, Sprite value, JsonSerializerOptions options) => writer.WriteStringValue(value.Path);
    }

    sealed class ColorByHex : JsonConverter<Color>
    {
        public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Color.Hex(reader.GetString()!);
        public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
