using System.Text.Json.Serialization;
using MyJson;

/// <summary>The texts of an event in one language.</summary>
public sealed class DB_EventLang
{
    public string languageCode = "";

    /// <summary>A JSON object of texts by key.</summary>
    public string eventlanguage = "";

    [JsonIgnore] public Dictionary<string, string> dicLanguage { get; private set; } = [];

    /// <summary>Reads the texts; those before a fault stay.</summary>
    public void Init()
    {
        dicLanguage = [];
        if (string.IsNullOrEmpty(eventlanguage)) return;
        if (JsonDecoder.DecodeText(eventlanguage) is not Dictionary<string, object?> texts)
        {
            Log.Error("CheckErr: Parse Event Lang Err!");
            return;
        }
        foreach (var (key, value) in texts)
        {
            if (value is string text && dicLanguage.TryAdd(key, text)) continue;
            Log.Error("CheckErr: Parse Event Lang Err!");
            return;
        }
    }
}
