/// <summary>One text shown twice, as the letters and as the shine over them.</summary>
public sealed class GoldenText : Component
{
    public required Label txtVisual, txtMask;

    /// <summary>Whether size and position stay the same in languages with the replacement font.</summary>
    public bool isIgnoreChangeFont;

    public void Initialize(string text)
    {
        foreach (var label in new[] { txtVisual, txtMask })
        {
            if (isIgnoreChangeFont) label.Text = text;
            else label.SetValue(text, 1);
        }
    }
}
