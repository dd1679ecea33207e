namespace Engine;

public enum FillWay { None, LeftToRight, RightToLeft, BottomToTop, TopToBottom, Clockwise }

/// <summary>A picture in an anchored rectangle: plain, stretched between its borders, or partly filled.</summary>
public partial class Image : Renderer
{
    public Sprite? Sprite { get; set; }

    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool KeepShape { get; set; }

    /// <summary>Stretches between the borders when the picture has any; off draws it plain.</summary>
    public bool Stretch { get; set; } = true;

    /// <summary>Widens or narrows the borders of a stretched picture.</summary>
    public float BorderScale { get; set; } = 1;

    /// <summary>Off leaves the middle between the borders open.</summary>
    public bool ShowsMiddle { get; set; } = true;

    /// <summary>Pushes a plain picture to the right by a share of its width; what leaves comes in again on the left.</summary>
    public float Shift { get; set; }
    public FillWay Fill { get; set; }

    /// <summary>The visible share when <see cref="Fill"/> is set.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Cuts a stretched picture where the fill ends; off lets it grow with both its ends.</summary>
    public bool CutsFill { get; set; }

    /// <summary>Whether a pointer stops here.</summary>
    public bool TakesPointers { get; set; } = true;

    /// <summary>Whether a pointer at a place in its rectangle meets it.</summary>
    protected internal virtual bool IsMetAt(Vector2 world) => true;

    /// <summary>Greys and tints it while the button that it belongs to can't be tapped.</summary>
    internal Color? DisabledTint { get; set; }
}
