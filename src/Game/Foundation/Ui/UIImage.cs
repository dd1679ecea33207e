/// <summary>
/// An image that is stretched between its borders and can be filled at the same time: the fill reveals it from one side.
/// It can let taps through where it is transparent.
/// </summary>
public sealed class UIImage : Image
{
    /// <summary>Taps count only where the image is at least this opaque; at 0, they count in the whole rectangle.</summary>
    public float alphaHitTestMinimumThreshold;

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
    public Vector2 preferredSize
    {
        get
        {
            if (activeSprite == null) return Vector2.Zero;
            var border = activeSprite.Border;
            return new Vector2(border.Left + border.Right, border.Bottom + border.Top) / pixelsPerUnit;
        }
    }

    public bool hasBorder => activeSprite is { Border.IsEmpty: false };

    void Show(Sprite? own, Sprite? over)
    {
        m_Sprite = own;
        m_OverrideSprite = over;
        Sprite = activeSprite;
    }

    protected override bool IsHitAt(Vector2 world)
    {
        if (alphaHitTestMinimumThreshold <= 0) return true;
        if (alphaHitTestMinimumThreshold > 1) return false;
        var shown = activeSprite;
        var rect = Owner.RectOrNull;
        if (shown == null || rect == null) return true;
        var area = rect.Local;
        var position = Owner.FromWorld(world) - new Vector2(area.X, area.Y);
        if (!IsFilledAt(position / area.Size)) return false;
        var x = ToImageFraction(position.X, area.Width, shown.Size.X, shown.Border.Left, shown.Border.Right);
        var y = ToImageFraction(position.Y, area.Height, shown.Size.Y, shown.Border.Bottom, shown.Border.Top);
        return shown.AlphaAt(new Vector2(x, y)) >= alphaHitTestMinimumThreshold;
    }

    bool IsFilledAt(Vector2 fraction)
    {
        var distance = fillDirection switch
        {
            FillDirection.Left => 1 - fraction.X,
            FillDirection.Up => fraction.Y,
            FillDirection.Down => 1 - fraction.Y,
            _ => fraction.X,
        };
        return distance <= fillAmount;
    }

    /// <summary>Maps a position along one axis of the rectangle to the unstretched image, as a fraction of its length.</summary>
    float ToImageFraction(float position, float length, float imageLength, float near, float far)
    {
        var nearEnd = near * BorderScale;
        var farEnd = far * BorderScale;
        var ends = nearEnd + farEnd;
        if (ends > length)
        {
            nearEnd = nearEnd * length / ends;
            farEnd = farEnd * length / ends;
        }
        float imagePosition;
        if (position <= nearEnd) imagePosition = nearEnd == 0 ? 0 : position / nearEnd * near;
        else if (length - position <= farEnd) imagePosition = imageLength - (length - position) / farEnd * far;
        else imagePosition = near + (imageLength - near - far) * (position - nearEnd) / (length - farEnd - nearEnd);
        return Math.Clamp(imagePosition / imageLength, 0, 1);
    }

    public enum FillDirection { Right, Left, Up, Down }
}
