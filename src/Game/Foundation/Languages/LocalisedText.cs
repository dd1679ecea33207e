using duzero.sdk;

/// <summary>Texts by key in layouts and rules.</summary>
public static class LocalisedText
{
    /// <summary>Like <see cref="UiBuilding.Text"/>, in the player's language; values go into the text's places ("{0}").</summary>
    public static SceneObject Words(this SceneObject o, string key, float size = 40, Color? color = null, float outline = 0,
        Align align = Align.Centre, bool wrap = false, bool bold = true, params object[] values)
    {
        o.Text("", size, color, outline, align, wrap, bold);
        o.Get<Label>()!.Say(key, values);
        return o;
    }

    /// <summary>A text for what takes plain text and is gone before the language can change.</summary>
    public static string Phrase(string key, params object[] values) =>
        MutilLanguage.getStringWithKey2(key, StateCapText.None, FormatText.F_String, values);

    /// <summary>Changes what a label says, also when it has shown plain text until now.</summary>
    public static void Say(this Label label, string key, params object[] values)
    {
        var binding = label.Get<TextMutil>() ?? label.Owner.Add<TextMutil>(t => t.Initialized(false, false));
        binding.setText(key, StateCapText.None, values.Length == 0 ? FormatText.None : FormatText.F_String, values);
        binding.MoveIntoPlace();
    }

    /// <summary>Shows a text that comes from elsewhere, or the one of a key in place of a very short one.</summary>
    public static void SayAsIsOr(this Label label, string? text, int shortest, string usualKey)
    {
        if (text?.Length >= shortest) label.SayAsIs(text);
        else label.Say(usualKey);
    }

    /// <summary>For words from a server: what belongs to the game itself carries keys of its texts, and what is new the texts.</summary>
    public static void SayKeyOrText(this Label label, string words)
    {
        if (MutilLanguage.Instance().Has(words)) label.Say(words);
        else label.SayAsIs(words);
    }

    /// <summary>Shows a text that comes from elsewhere and stays as it is in every language.</summary>
    public static void SayAsIs(this Label label, string text)
    {
        if (label.Get<TextMutil>() is { } binding) binding.key = "";
        label.Text = text;
    }
}
