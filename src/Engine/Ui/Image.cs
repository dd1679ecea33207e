namespace Engine;

public enum FillMode { None, LeftToRight, RightToLeft, BottomToTop, TopToBottom, Clockwise }

/// <summary>A sprite in an anchored rectangle: plain, stretched between its borders, or partly filled.</summary>
public partial class Image : Renderer
{
    public Sprite? Sprite { get; set; }

    /// <summary>Whether the sprite keeps its proportions inside the rectangle.</summary>
    public bool KeepProportions { get; set; }

    /// <summary>Whether a sprite with borders is stretched between them; otherwise it is drawn plain.</summary>
    public bool Stretch { get; set; } = true;

    /// <summary>Factor for the width of a stretched sprite's borders.</summary>
    public float BorderScale { get; set; } = 1;

    /// <summary>Whether the centre between the borders is drawn.</summary>
    public bool ShowsCenter { get; set; } = true;

    /// <summary>Fraction of its width by which a plain sprite is scrolled to the right, wrapping around.</summary>
    public float Shift { get; set; }
    public FillMode Fill { get; set; }

    /// <summary>The visible fraction when <see cref="Fill"/> is set.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Whether a stretched sprite is clipped where the fill ends; otherwise it grows and keeps both its ends.</summary>
    public bool ClipsFill { get; set; }

    /// <summary>Whether pointers can hit it.</summary>
    public bool TakesPointers { get; set; } = true;

    /// <summary>Returns whether a pointer at a world position inside the rectangle hits the image.</summary>
    protected internal virtual bool IsHitAt(Vector2 world) => true;

    /// <summary>Tint while its button can't be tapped, when the image is also greyed; otherwise null.</summary>
    internal Color? DisabledTint { get; set; }
}
