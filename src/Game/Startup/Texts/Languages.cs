/// <summary>The languages that the game speaks, by their own names.</summary>
public static class Languages
{
    const string English = "en";

    static readonly (string Code, string Name)[] names =
    [
        (English, "English"), ("de", "Deutsch"), ("es", "Español"), ("fr", "Français"), ("it", "Italiano"), ("pt", "Português"),
        ("nl", "Nederlands"), ("pl", "Polski"), ("tr", "Türkçe"), ("id", "Bahasa Indonesia"), ("vi", "Tiếng Việt"), ("ru", "Русский"),
    ];

    public static IEnumerable<(string Code, string Name)> All => names.Where(n => n.Code == English || Assets.Has($"Langs/{n.Code}.json"));
}
