namespace Engine;

public sealed partial class TextBlock
{
    /// <summary>Sets a text in lines; a wrap width of 0 wraps nothing. Keep the block while the text stays.</summary>
    public static TextBlock Set(string text, TextStyle style, float wrapWidth = 0) =>
        new() { Text = text, Style = style, WrapWidth = wrapWidth };
}
