using System.Text.Json;
using System.Text.Json.Serialization;

namespace Foundation;

/// <summary>
/// Loads objects from JSON assets. Sprites are written as paths, enums as names, colours as "#RRGGBB", positions as [x, y].
/// </summary>
public static class DataAssets
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter(), new SpriteByPath(), new ColorByHex(), new VectorAsPair() },
    };

    /// <summary>Loads the object from "path.json". If the file is missing or has a mistake, the game ends with an error message.</summary>
    public static T Load<T>(string path) where T : class
    {
        try
        {
            return Read<T>(path) ?? throw new InvalidDataException($"assets/{path}.json is missing.");
        }
        catch (InvalidDataException e)
        {
            throw MainLoop.Fail(e);
        }
    }

    /// <summary>Loads the object from an optional file. Returns null if the file is missing, and only throws if it has a mistake.</summary>
    public static T? Read<T>(string path) where T : class
    {
        if (Assets.Text(path + ".json") is not { } text) return null;
        try
        {
            return JsonSerializer.Deserialize<T>(text, options);
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"Invalid data in assets/{path}.json, {e.MessageWithPosition()}");
        }
    }

    sealed class SpriteByPath : JsonConverter<Sprite>
    {
        public override Sprite? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Assets.Sprite(reader.GetString()!);
        public override void Write(Utf8JsonWriter writer, Sprite value, JsonSerializerOptions options) =>
            writer.WriteStringValue(value.Path);
    }

    sealed class ColorByHex : JsonConverter<Color>
    {
        public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            try
            {
                return Color.Hex(reader.GetString()!);
            }
            catch (FormatException)
            {
                throw new JsonException("expected a colour like #RRGGBB");
            }
        }

        public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) => throw new NotSupportedException();
    }

    sealed class VectorAsPair : JsonConverter<Vector2>
    {
        public override Vector2 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var pair = JsonSerializer.Deserialize<float[]>(ref reader, options);
            return pair is [var x, var y] ? new Vector2(x, y) : throw new JsonException("expected a position like [x, y]");
        }

        public override void Write(Utf8JsonWriter writer, Vector2 value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, new[] { value.X, value.Y }, options);
    }
}
