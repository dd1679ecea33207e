namespace duzero.sdk;

/// <summary>Binds a label to a text of <see cref="MutilLanguage"/> and updates it when the language changes.</summary>
public sealed class TextMutil : Component
{
    public string key = "";
    public TypeText typeText;
    public StateCapText stateCap;
    public FormatText stateFormat;
    public string objectFormat = "";

    public bool setOnStart = true;
    public bool setOnAwake;

    /// <summary>Size factor of this label with the replacement font.</summary>
    public float sizeRate = 1;

    /// <summary>Font size in the layout; 0 until it has been read.</summary>
    public float fontSize;

    /// <summary>Whether <see cref="Resize"/> has set the size, which language changes then keep.</summary>
    public bool fixedSize;

    /// <summary>Whether the label has yet to be adjusted to the replacement font.</summary>
    public bool isChangeFont = true;

    /// <summary>Values for the placeholders. Internal, because private fields aren't copied when a label is cloned.</summary>
    internal object?[]? values;

    /// <summary>Current offset of the label for the replacement font. Internal for the same reason.</summary>
    internal Vector2 shift;

    string shownLanguage = "";

    public bool isView { get; private set; }

    Label Text => Get<Label>();

    protected override void OnCreate()
    {
        if (setOnAwake) ShowText();
    }

    protected override void OnStart()
    {
        GetFontSize();
        if (MutilLanguage.Instance().isChangeFont) changeFont();
        // The language may have changed since the text was set.
        if (setOnStart || shownLanguage != MutilLanguage.Instance().languageCode4mutil) ShowText();
        MutilLanguage.Instance().listTxt.Add(this);
    }

    protected override void OnEnable() => isView = true;
    protected override void OnDisable() => isView = false;
    protected override void OnDestroy() => MutilLanguage.Instance().listTxt.Remove(this);

    /// <summary>Prepares a binding that code added to a label.</summary>
    public void Initialized(bool isSetStart, bool isSetAwake)
    {
        setOnStart = isSetStart;
        setOnAwake = isSetAwake;
        GetFontSize();
        if (MutilLanguage.Instance().isChangeFont) changeFont();
    }

    public bool setText()
    {
        if (key.Length == 0) return false;
        shownLanguage = MutilLanguage.Instance().languageCode4mutil;
        try
        {
            if (MutilLanguage.Instance().isChangeFont) changeFont();
            if (typeText != TypeText.Text_UI) return true;
            Text.Text = values == null
                ? MutilLanguage.getStringWithKey(key, stateCap, stateFormat, objectFormat, "")
                : MutilLanguage.getStringWithKey2(key, stateCap, stateFormat, values);
            return true;
        }
        catch (Exception e)
        {
            Log.Error("mysdk: ex=" + e.Message);
            return false;
        }
    }

    public bool setText(string newKey)
    {
        key = newKey;
        return setText();
    }

    /// <summary>Shows a text with values in its placeholders ("{0}"), and keeps them for language changes.</summary>
    public bool setText(string newKey, StateCapText casing, FormatText format, params object?[] newValues)
    {
        stateCap = casing;
        stateFormat = format;
        values = newValues;
        return setText(newKey);
    }

    /// <summary>Offsets the label from its normal position if the language needs the replacement font.</summary>
    public void setNewPosition(float x, float y)
    {
        if (MutilLanguage.Instance().isChangeFont) Shift(new Vector2(x, y));
    }

    public float GetFontSize()
    {
        if (fontSize == 0) fontSize = Text.Style.Size;
        return fontSize;
    }

    public void Resize(float factor)
    {
        SetSize(GetFontSize() * factor);
        fixedSize = true;
    }

    public void changeFont()
    {
        if (!isChangeFont || typeText != TypeText.Text_UI) return;
        isChangeFont = false;
        if (!fixedSize) SetSize(GetFontSize() * sizeRate);
    }

    /// <summary>Updates the label after a language change.</summary>
    internal void Refresh()
    {
        if (MutilLanguage.Instance().isChangeFont)
        {
            ApplyFontOffset();
        }
        else
        {
            Shift(Vector2.Zero);
            if (!isChangeFont && !fixedSize) SetSize(fontSize);
            isChangeFont = true;
        }
        setText();
    }

    void ShowText()
    {
        ApplyFontOffset();
        setText();
    }

    internal void ApplyFontOffset() => setNewPosition(UIExtention.OffsetNewFont.X, UIExtention.OffsetNewFont.Y);

    // Relative to the current position, because the label may have moved since it was laid out.
    void Shift(Vector2 next)
    {
        if (Owner.RectOrNull is not { } rect || next == shift) return;
        rect.AnchoredPosition += next - shift;
        shift = next;
    }

    void SetSize(float size) => Text.Style = Text.Style with { Size = (int)size };
}
