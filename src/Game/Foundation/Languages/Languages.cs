/// <summary>The languages that the game speaks, by their own names. Their texts stand in assets/Langs; English is the default there.</summary>
public static class Languages
{
    public static readonly (string Code, string Name)[] All =
    [
        ("en", "English"), ("de", "Deutsch"), ("es", "Español"), ("fr", "Français"), ("it", "Italiano"), ("pt", "Português"),
        ("pl", "Polski"), ("tr", "Türkçe"), ("id", "Indonesia"), ("vi", "Tiếng Việt"), ("ru", "Русский"),
    ];
}
