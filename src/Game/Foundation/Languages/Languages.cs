namespace Foundation;

/// <summary>The supported languages with their native names. Their texts are in assets/Langs, where English is default.json.</summary>
public static class Languages
{
    public static readonly (string Code, string Name)[] All =
    [
        ("en", "English"), ("de", "Deutsch"), ("es", "Español"), ("fr", "Français"), ("it", "Italiano"), ("pt", "Português"),
        ("pl", "Polski"), ("tr", "Türkçe"), ("id", "Indonesia"), ("vi", "Tiếng Việt"), ("ru", "Русский"),
    ];
}
