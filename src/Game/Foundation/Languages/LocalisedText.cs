using duzero.sdk;

namespace Foundation;

/// <summary>Shows texts by key, in the player's language.</summary>
public static class LocalisedText
{
    /// <summary>
    /// Adds a text as <see cref="UiBuilding.Text"/> does, but in the player's language; values replace its placeholders ("{0}").
    /// </summary>
    public static SceneObject TextByKey(this SceneObject o, string key, float size = 40, Color? color = null, float outline = 0,
        Align align = Align.Center, bool wrap = false, bool bold = true, params object[] values)
    {
        o.Text("", size, color, outline, align, wrap, bold);
        o.Get<Label>().SetTextByKey(key, values);
        return o;
    }

    /// <summary>Returns a text as a plain string, for short-lived uses: it doesn't follow language changes.</summary>
    public static string Phrase(string key, params object[] values) =>
        MutilLanguage.getStringWithKey2(key, StateCapText.None, FormatText.F_String, values);

    /// <summary>Sets a label's text by key, even if it showed plain text before.</summary>
    public static void SetTextByKey(this Label label, string key, params object[] values)
    {
        var binding = label.GetOrNull<TextMutil>() ?? label.Owner.Add<TextMutil>(t => t.Initialized(isSetStart: false, isSetAwake: false));
        binding.setText(key, StateCapText.None, values.Length == 0 ? FormatText.None : FormatText.F_String, values);
        binding.ApplyFontOffset();
    }

    /// <summary>Shows the given text, or the text of <paramref name="defaultKey"/> if it is missing or too short.</summary>
    public static void SetPlainTextOr(this Label label, string? text, int minLength, string defaultKey)
    {
        if (text?.Length >= minLength) label.SetPlainText(text);
        else label.SetTextByKey(defaultKey);
    }

    /// <summary>Shows text from a server: either the key of one of the game's own texts, or the text itself.</summary>
    public static void SetKeyOrText(this Label label, string text)
    {
        if (MutilLanguage.Instance().Has(text)) label.SetTextByKey(text);
        else label.SetPlainText(text);
    }

    /// <summary>Shows a text that is the same in every language, such as a price.</summary>
    public static void SetPlainText(this Label label, string text)
    {
        if (label.GetOrNull<TextMutil>() is { } binding) binding.key = "";
        label.Text = text;
    }
}
