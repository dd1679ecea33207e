namespace Engine;

public enum Align { Left, Center, Right }

/// <summary>The style of a text. Styles are compared by value, so that equal texts in equal styles share one layout.</summary>
public sealed record TextStyle
{
    /// <summary>Whether the text is bold, as on buttons and in titles and numbers; longer texts use the medium weight.</summary>
    public bool Bold { get; init; } = true;
    public float Size { get; init; } = 40;
    public Align Align { get; init; } = Align.Center;

    /// <summary>Width of the line around the letters, in pixels.</summary>
    public float Outline { get; init; }
    public Color OutlineColor { get; init; } = Color.Hex("#3B2140");
    public Vector2 Shadow { get; init; }
    public Color ShadowColor { get; init; } = Color.Hex("#3B214066");
    public float LineSpacing { get; init; } = 1;
}

/// <summary>A text laid out in lines, ready to be drawn any number of times.</summary>
public sealed partial class TextBlock
{
    public required TextStyle Style { get; init; }

    /// <summary>Size of the laid-out text.</summary>
    public Vector2 Size { get; internal init; }
}
