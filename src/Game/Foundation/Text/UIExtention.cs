using System.Globalization;
using duzero.sdk;

/// <summary>Puts texts into labels, plain or in the player's language.</summary>
public static partial class UIExtention
{
    /// <summary>Offset of text in the replacement font, which is moved up slightly.</summary>
    public static readonly Vector2 OffsetNewFont = new(0, 3);

    public static void SetValue(this Label text, string value) => text.Text = value;
    public static void SetValue(this Label text, int value) => text.Text = value.ToString(CultureInfo.InvariantCulture);
    public static void SetValue(this Label text, object value) => text.Text = TextOf(value);
    public static void SetValue(this Label text, object value, float sizeRate) => text.SetValue(TextOf(value), sizeRate);

    public static void SetValue(this Label text, string value, float sizeRate)
    {
        SetSize(text, sizeRate);
        text.Text = value;
    }

    /// <summary>Sets the font size to a multiple of the label's original size.</summary>
    public static void SetSize(this Label text, float sizeRate) => Bind(text, binding =>
    {
        binding.key = "";
        binding.Resize(sizeRate);
        binding.ApplyFontOffset();
    });

    /// <summary>Shows the text with this key and updates it when the language changes. An empty key changes nothing.</summary>
    public static void SetText(this Label text, string key, StateCapText stateCap = StateCapText.None,
        FormatText stateFormat = FormatText.None, object? obFormat = null) =>
        Show(text, key, null, stateCap, stateFormat, [obFormat]);

    public static void SetText(this Label text, string key, float sizeRate, StateCapText stateCap = StateCapText.None,
        FormatText stateFormat = FormatText.None, object? obFormat = null) =>
        Show(text, key, sizeRate, stateCap, stateFormat, [obFormat]);

    public static void SetText(this Label text, string key, float sizeRate, StateCapText stateCap, FormatText stateFormat,
        object?[] obFormat) =>
        Show(text, key, sizeRate, stateCap, stateFormat, obFormat);

    static void Show(Label text, string key, float? sizeRate, StateCapText casing, FormatText format, object?[] values)
    {
        if (key == "") return;
        Bind(text, binding =>
        {
            if (sizeRate != null) binding.Resize(sizeRate.Value);
            binding.ApplyFontOffset();
            binding.setText(key, casing, format, values);
        });
    }

    /// <summary>Changes a label through its language binding. Exceptions are logged.</summary>
    static void Bind(Label text, Action<TextMutil> change)
    {
        try
        {
            var binding = text.Owner.GetOrAdd<TextMutil>();
            binding.Initialized(false, false);
            change(binding);
        }
        catch (Exception e)
        {
            Log.Error("mysdk: ex=" + e.Message);
        }
    }

    static string TextOf(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
