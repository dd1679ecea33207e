using System.Text.Json;
using System.Text.Json.Serialization;

namespace Simulator;

/// <summary>
/// simulator.json in the data folder: an object whose members ("phone", "ads", "store", …) control the simulated services. It is
/// reloaded when it changes; whatever it leaves out keeps its default.
/// </summary>
public sealed class SimulatorScript
{
    const string FileName = "simulator.json";

    static readonly string[] sections = ["phone", "ads", "store", "remote", "attribution", "web"];

    static readonly JsonDocumentOptions documentOptions = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    static readonly JsonSerializerOptions options = new()
    {
        PropertyNameCaseInsensitive = true,
        IncludeFields = true,
        RespectNullableAnnotations = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        // Otherwise a misspelt name would be ignored silently.
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
    };

    readonly Dictionary<string, object> loadedSections = [];
    readonly Lock gate = new();
    JsonElement script;
    DateTime lastWriteTime = DateTime.MinValue;

    /// <summary>Returns a member of the script as an object. Can be called from any thread.</summary>
    public T Section<T>(string name) where T : class, new()
    {
        lock (gate)
        {
            ReadIfChanged();
            if (loadedSections.TryGetValue(name, out var cached)) return (T)cached;
            var section = new T();
            try
            {
                if (script.ValueKind == JsonValueKind.Object && script.TryGetProperty(name, out var member))
                    section = member.Deserialize<T>(options) ?? section;
            }
            catch (JsonException e)
            {
                // Line numbers are relative to the section, so they are left out.
                Log.Warn($"invalid \"{name}\" in {FileName}: {e.Message.Split(" | LineNumber: ")[0]}");
            }
            loadedSections[name] = section;
            return section;
        }
    }

    void ReadIfChanged()
    {
        // A missing file always reports the same date.
        var writeTime = File.GetLastWriteTimeUtc(DataFolder.PathOf(FileName));
        if (writeTime == lastWriteTime) return;
        lastWriteTime = writeTime;
        loadedSections.Clear();
        script = default;
        try
        {
            if (DataFolder.ReadText(FileName) is not { } text) return;
            script = JsonElement.Parse(text, documentOptions);
            foreach (var member in script.EnumerateObject().Where(static m => !sections.Contains(m.Name)))
                Log.Warn($"unknown member \"{member.Name}\" in {FileName}; expected one of {string.Join(", ", sections)}");
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            Log.Warn($"{FileName} can't be read: {e.MessageWithPosition()}");
        }
    }
}
