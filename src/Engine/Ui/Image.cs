namespace Engine;

public enum FillMode { None, LeftToRight, RightToLeft, BottomToTop, TopToBottom, Clockwise }

/// <summary>A sprite in an anchored rectangle: plain, stretched between its borders, or partly filled.</summary>
public partial class Image : Renderer
{
    public Sprite? Sprite { get; set; }

    /// <summary>Keeps the sprite's proportions inside the rectangle.</summary>
    public bool KeepProportions { get; set; }

    /// <summary>Stretches between the borders when the sprite has any; off draws it plain.</summary>
    public bool Stretch { get; set; } = true;

    /// <summary>Widens or narrows the borders of a stretched sprite.</summary>
    public float BorderScale { get; set; } = 1;

    /// <summary>Off leaves the centre between the borders open.</summary>
    public bool ShowsCenter { get; set; } = true;

    /// <summary>Scrolls a plain sprite to the right by a fraction of its width, wrapping around.</summary>
    public float Shift { get; set; }
    public FillMode Fill { get; set; }

    /// <summary>The visible fraction when <see cref="Fill"/> is set.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Clips a stretched sprite where the fill ends; if off, the sprite grows and keeps both its ends.</summary>
    public bool ClipsFill { get; set; }

    /// <summary>Whether pointers can hit it.</summary>
    public bool TakesPointers { get; set; } = true;

    /// <summary>Returns whether a pointer at a position in its rectangle hits it.</summary>
    protected internal virtual bool IsHitAt(Vector2 world) => true;

    /// <summary>Greys and tints it while the button that it belongs to can't be tapped.</summary>
    internal Color? DisabledTint { get; set; }
}
