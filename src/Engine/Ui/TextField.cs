/*
 * Takes typed characters into one field at a time, held in a static reference. A click finishes
 * the previous field and claims the reference. OnFrame then feeds letters through Text, which
 * updates the label and reports changes, until a key, a touch outside or disabling leads to
 * Finish.
 */
namespace Engine;

/// <summary>A single line of text input: a tap starts typing; Enter, Escape or a tap elsewhere ends it.</summary>
public sealed class TextField : Component, IPointerClick
{
    static TextField? typing;

    string text = "";

    static TextField() => Statics.OnReset(() => typing = null);

    /// <summary>The label that shows the text.</summary>
    public Label? Label { get; set; }

    /// <summary>Whether it accepts only digits, a leading minus and a point.</summary>
    public bool OnlyNumbers { get; set; }
    public int MaxLength { get; set; } = 100;
    public Action<string>? Changed { get; set; }

    /// <summary>Called when typing ends.</summary>
    public Action<string>? Finished { get; set; }

    public bool IsTyping => typing == this;

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    void IPointerClick.PointerClick(in PointerEvent e)
    {
        if (!Group.Allows(Owner) || IsTyping) return;
        typing?.Finish();
        typing = this;
    }

    protected override void OnEnable() => Show();

    protected override void OnDisable() => Finish();

    protected override void OnFrame()
    {
        if (!IsTyping) return;
        foreach (var letter in Input.Typed)
        {
            // Backspace on an empty text assigns an equal string, so the setter returns without
            // calling Changed.
            if (letter == '\b') Text = text.Length > 0 ? text[..^1] : "";
            else if (text.Length < MaxLength && Fits(letter)) Text += letter;
        }
        if (Input.WasPressed(Key.Enter) || Input.WasPressed(Key.Escape) || HasTapElsewhere()) Finish();
        // Needed even without input, since the cursor blinks with time.
        Show();
    }

    bool Fits(char letter)
    {
        if (!OnlyNumbers) return !char.IsControl(letter);
        // The text doesn't contain the letter yet: "-1.5" can be typed, but in "1-" the minus is
        // dropped.
        return char.IsAsciiDigit(letter) || (letter == '-' && text.Length == 0) || (letter == '.' && !text.Contains('.'));
    }

    bool HasTapElsewhere()
    {
        foreach (var touch in Input.Touches)
        {
            // Without a rectangle the result is null, which also counts as elsewhere.
            if (touch.Phase == TouchPhase.Began && Owner.RectOrNull?.Contains(Canvas.FromScreen(touch.Screen)) != true)
                return true;
        }
        return false;
    }

    void Finish()
    {
        if (!IsTyping) return;
        // Cleared first, so that Show omits the cursor and a Finished handler sees IsTyping as
        // false.
        typing = null;
        Show();
        Finished?.Invoke(text);
    }

    void Show()
    {
        if (Label.Exists()) Label.Text = IsTyping && Time.RealNow % 1 < 0.5 ? text + "|" : text;
    }
}
