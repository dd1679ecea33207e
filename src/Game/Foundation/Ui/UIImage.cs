/// <summary>
/// An image that is stretched between its borders and can be filled at the same time: the fill reveals it from one side.
/// It can let taps through where it is transparent.
/// </summary>
public partial class UIImage : Image
{
    public enum FillDirection { Right, Left, Up, Down }

    Sprite? m_Sprite;
    Sprite? m_OverrideSprite;

    public UIImage()
    {
        fillDirection = FillDirection.Right;
        ClipsFill = true;
    }

    public Sprite? sprite { get => m_Sprite; set => Show(value, m_OverrideSprite); }

    /// <summary>Shown instead of <see cref="sprite"/> if set. The getter returns the sprite that is shown.</summary>
    public Sprite? overrideSprite { get => activeSprite; set => Show(m_Sprite, value); }
    public Sprite? activeSprite => m_OverrideSprite ?? m_Sprite;

    /// <summary>Direction in which the fill grows.</summary>
    public FillDirection fillDirection
    {
        get;
        set
        {
            field = value;
            Fill = value switch
            {
                FillDirection.Left => FillMode.RightToLeft,
                FillDirection.Up => FillMode.BottomToTop,
                FillDirection.Down => FillMode.TopToBottom,
                _ => FillMode.LeftToRight,
            };
        }
    }

    public float fillAmount { get => FillAmount; set => FillAmount = Math.Clamp(value, 0, 1); }
    public bool fillCenter { get => ShowsCenter; set => ShowsCenter = value; }
    public float pixelsPerUnitMultiplier { get => 1 / BorderScale; set => BorderScale = 1 / Math.Max(value, 0.01f); }
    public float pixelsPerUnit => pixelsPerUnitMultiplier;

    /// <summary>Preferred size in a layout: just the borders.</summary>
    public Vector2 preferredSize =>
        activeSprite is { Border: var edge } ? new Vector2(edge.Left + edge.Right, edge.Bottom + edge.Top) / pixelsPerUnit : Vector2.Zero;

    public bool hasBorder => activeSprite is { Border.IsEmpty: false };

    void Show(Sprite? own, Sprite? over)
    {
        m_Sprite = own;
        m_OverrideSprite = over;
        Sprite = activeSprite;
    }
}
