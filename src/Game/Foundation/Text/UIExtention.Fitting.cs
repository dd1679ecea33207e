using System.Globalization;

public static partial class UIExtention
{
    const string Ellipsis = "...";

    public static float GetTextWidth(this Label text, string content) => TextBlock.Of(content, text.Style).Size.X / text.PixelsPerUnit;

    /// <summary>Shows a text in one line, cut with "..." when it is too long.</summary>
    public static void AdjustContentTextInLine(this Label text, float maxWidth, string content, bool useTextMutil = false)
    {
        if (useTextMutil) Bind(text, static binding => binding.key = "");
        text.Text = text.GetTextWidth(content) <= maxWidth ? content : Cut(text, maxWidth, content);
    }

    static string Cut(Label text, float maxWidth, string content)
    {
        var accepted = "";
        var letters = StringInfo.GetTextElementEnumerator(content);
        while (letters.MoveNext())
        {
            var candidate = accepted + letters.GetTextElement();
            if (text.GetTextWidth(candidate + Ellipsis) > maxWidth) break;
            accepted = candidate;
        }
        return accepted + Ellipsis;
    }
}
