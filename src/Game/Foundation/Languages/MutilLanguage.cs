using System.Globalization;
using duzero.sdk;
using MyJson;

/// <summary>
/// The game's texts by key in the player's language, with English as the fallback.
/// They are in assets/Langs: default.json is English, vi.json Vietnamese, and so on.
/// </summary>
public sealed class MutilLanguage
{
    public const string langDefault = "default";

    const string KeySetLang = "mem_set_lang";

    /// <summary>Callers pass this as the default text to leave an unbound label as it is.</summary>
    const string KeepText = "0d0o";

    /// <summary>Files up to this length are treated as missing.</summary>
    const int EmptyFileLength = 9;

    static readonly HashSet<string> listCountryChangeFont = ["vi", "th", "ko", "ru", "hi"];
    static MutilLanguage? instance;

    Dictionary<string, string>? dicStringCurr;

    static MutilLanguage() => Statics.OnReset(static () =>
    {
        instance = null;
        DeviceLanguage = Unknown;
    });

    /// <summary>Returns the device's language, or "default" until the game sets this.</summary>
    public static Func<string> DeviceLanguage { get; set; } = Unknown;

    /// <summary>The language in use.</summary>
    public string languageCode4mutil { get; private set; } = langDefault;

    /// <summary>Whether the language in use needs the size and offset of the replacement font.</summary>
    public bool isChangeFont { get; private set; }

    /// <summary>The live bindings, which are updated when the language changes.</summary>
    public List<TextMutil> listTxt { get; } = [];

    Dictionary<string, string> Texts
    {
        get
        {
            if (dicStringCurr == null) initRes();
            return dicStringCurr!;
        }
    }

    public static MutilLanguage Instance() => instance ??= new MutilLanguage();

    public void initRes()
    {
        Log.Info("mysdk: mutil lang initRes 0");
        var lang = Prefs.GetString(KeySetLang, langDefault);
        if (lang == langDefault) lang = DeviceLanguage();
        languageCode4mutil = lang.Length == 0 ? langDefault : lang;

        var translated = languageCode4mutil == langDefault ? null : Load(languageCode4mutil);
        isChangeFont = translated != null && listCountryChangeFont.Contains(languageCode4mutil);
        dicStringCurr = Load(langDefault) ?? throw Fault("assets/Langs/default.json is missing.");
        foreach (var (key, text) in translated ?? []) dicStringCurr[key] = text;
        Log.Info("mysdk: mutil lang initRes 1");
    }

    /// <summary>Stores the chosen language and updates all texts; "default" follows the device.</summary>
    public void setLang(string lang)
    {
        Prefs.SetString(KeySetLang, lang);
        initRes();
        foreach (var binding in listTxt) binding.Refresh();
    }

    public bool Has(string key) => Texts.ContainsKey(key);

    public static string getStringWithKey(string key, StateCapText stateCap, FormatText stateFormat, object? obFormat, string defaulttxt) =>
        Cased(Find(key, stateFormat, [obFormat]) ?? defaulttxt, stateCap);

    public static string getStringWithKey2(string key, StateCapText stateCap, FormatText stateFormat, object?[] obFormat) =>
        Cased(Find(key, stateFormat, obFormat) ?? "", stateCap);

    public static string getStringWithKeyNormal(string key, string defaulttxt = "") =>
        getStringWithKey(key, StateCapText.None, FormatText.None, null, defaulttxt);

    /// <summary>Shows the text that a label is bound to, or the given text if the label isn't bound to any.</summary>
    public static void setText(Label textui, string defaulttxt)
    {
        if (textui.GetOrNull<TextMutil>()?.setText() != true && defaulttxt != KeepText) textui.Text = defaulttxt;
    }

    public static void setTextWithKey(Label textui, string key, string defaulttxt)
    {
        if (textui.GetOrNull<TextMutil>()?.setText(key) != true && defaulttxt != KeepText) textui.Text = defaulttxt;
    }

    static string Unknown() => langDefault;

    /// <summary>Returns the texts of a language, or null if it has none.</summary>
    static Dictionary<string, string>? Load(string lang)
    {
        if (Assets.Text($"Langs/{lang}.json") is not { Length: > EmptyFileLength } json) return null;
        var decoder = new JsonDecoder();
        var members = decoder.Decode(json) as Dictionary<string, object?>
            ?? throw Fault($"assets/Langs/{lang}.json can't be read. {decoder.errorMessage}");

        var texts = new Dictionary<string, string>();
        foreach (var (key, value) in members)
            texts[key] = value as string ?? throw Fault($"In assets/Langs/{lang}.json, \"{key}\" isn't a string.");
        return texts;
    }

    static Exception Fault(string text) => MainLoop.Fail(new InvalidDataException(text));

    static string? Find(string key, FormatText format, object?[] values)
    {
        if (!Instance().Texts.TryGetValue(key, out var text))
        {
            Log.Warn($"text not found: {key}");
            return null;
        }
        return format == FormatText.None ? text : string.Format(CultureInfo.InvariantCulture, text, values);
    }

    static string Cased(string text, StateCapText casing) => casing switch
    {
        StateCapText.FirstCap => FirstCap(text),
        StateCapText.FirstCapOnly => FirstCap(text.ToLowerInvariant()),
        StateCapText.AllCap => text.ToUpperInvariant(),
        StateCapText.AllLow => text.ToLowerInvariant(),
        _ => text,
    };

    static string FirstCap(string text) => text.Length == 0 ? text : char.ToUpperInvariant(text[0]) + text[1..];
}
