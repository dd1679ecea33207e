using duzero.sdk;

/// <summary>Shows texts by key, in the player's language.</summary>
public static class LocalisedText
{
    /// <summary>Like <see cref="UiBuilding.Text"/>, in the player's language; values replace the text's placeholders ("{0}").</summary>
    public static SceneObject Words(this SceneObject o, string key, float size = 40, Color? color = null, float outline = 0,
        Align align = Align.Centre, bool wrap = false, bool bold = true, params object[] values)
    {
        o.Text("", size, color, outline, align, wrap, bold);
        o.Get<Label>()!.Say(key, values);
        return o;
    }

    /// <summary>Returns a text as a plain string, for short-lived uses: it doesn't follow language changes.</summary>
    public static string Phrase(string key, params object[] values) =>
        MutilLanguage.getStringWithKey2(key, StateCapText.None, FormatText.F_String, values);

    /// <summary>Sets a label's text by key, even if it showed plain text before.</summary>
    public static void Say(this Label label, string key, params object[] values)
    {
        var binding = label.Get<TextMutil>() ?? label.Owner.Add<TextMutil>(t => t.Initialized(false, false));
        binding.setText(key, StateCapText.None, values.Length == 0 ? FormatText.None : FormatText.F_String, values);
        binding.MoveIntoPlace();
    }

    /// <summary>Shows the given text as it is, or the one with the usual key if it is missing or too short.</summary>
    public static void SayAsIsOr(this Label label, string? text, int shortest, string usualKey)
    {
        if (text?.Length >= shortest) label.SayAsIs(text);
        else label.Say(usualKey);
    }

    /// <summary>Shows text from a server: either the key of one of the game's own texts, or the text itself.</summary>
    public static void SayKeyOrText(this Label label, string words)
    {
        if (MutilLanguage.Instance().Has(words)) label.Say(words);
        else label.SayAsIs(words);
    }

    /// <summary>Shows a text from elsewhere, which stays the same in every language.</summary>
    public static void SayAsIs(this Label label, string text)
    {
        if (label.Get<TextMutil>() is { } binding) binding.key = "";
        label.Text = text;
    }
}
