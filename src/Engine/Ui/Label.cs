namespace Engine;

/// <summary>A text, in an anchored rectangle or in the world. Letters are sized in pixels (see <see cref="Renderer.PixelsPerUnit"/>).</summary>
public sealed partial class Label : Renderer
{
    /// <summary>Never null, also when a table has no text for it.</summary>
    public string Text { get; set => field = value ?? ""; } = "";
    public TextStyle Style { get; set; } = new();
    public bool Wrap { get; set; }

    /// <summary>Makes the letters smaller, down to <see cref="SmallestSize"/>, until the text fits its rectangle.</summary>
    public bool BestFit { get; set; }
    public float SmallestSize { get; set; } = 14;

    /// <summary>0 sets the text at the top of its rectangle, 0.5 in the middle, 1 at the bottom.</summary>
    public float Vertical { get; set; } = 0.5f;
    public bool TakesPointers { get; set; }

    /// <summary>Greys and tints it while the button that it belongs to can't be tapped.</summary>
    internal Color? DisabledTint { get; set; }
}
