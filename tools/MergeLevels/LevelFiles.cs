using System.Text.Json;
using System.Text.Json.Serialization;

/// <summary>Reads and writes level files in the folder from which the game loads them.</summary>
static class LevelFiles
{
    const int Folder = 1;

    // Fields with default values are left out of the files.
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
        Converters = { new ShortNumbers() },
    };

    static string PathOf(int level) => Path.Combine(Assets.Root, $"Levels/Level_{Folder}/Level{level:00000}.json");

    public static void Write(LevelData data)
    {
        var path = PathOf(data.level);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, JsonSerializer.Serialize(data, options) + "\n");
    }

    /// <summary>Returns a level's stored layout, or null if it has no file yet.</summary>
    public static LevelData? Read(int level) =>
        File.Exists(PathOf(level)) ? JsonSerializer.Deserialize<LevelData>(File.ReadAllText(PathOf(level)), options) : null;

    public static bool IsLimited(this LevelData data) => data.timeCount || data.hasMoveCount;

    public static void WriteOrder()
    {
        var rows = Enumerable.Range(1, DataLevelExtractor.MAX_LEVEL).Select(static level => $"{level},{level},{Folder}");
        Directory.CreateDirectory(Path.Combine(Assets.Root, "Levels"));
        File.WriteAllText(Path.Combine(Assets.Root, "Levels/ConfigLevelOrder.csv"),
            $"Level,LevelUse,LevelType\n{string.Join("\n", rows)}\n");
    }

    sealed class ShortNumbers : JsonConverter<float>
    {
        public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetSingle();
        public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options) =>
            writer.WriteNumberValue(Math.Round((decimal)value, 2));
    }
}
