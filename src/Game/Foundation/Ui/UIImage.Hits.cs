public partial class UIImage
{
    /// <summary>Taps count only where the image is at least this opaque; at 0, they count in the whole rectangle.</summary>
    public float alphaHitTestMinimumThreshold;

    protected override bool IsHitAt(Vector2 world)
    {
        if (alphaHitTestMinimumThreshold <= 0) return true;
        // No pixel can be more opaque than 1, so such a threshold turns hits off.
        if (alphaHitTestMinimumThreshold > 1) return false;
        if (activeSprite is not { } shown || Owner.Rect is not { } rect) return true;
        var area = rect.Local;
        // Measured from the rectangle's lower left corner, which is why Left and Bottom are the
        // near borders below.
        var position = Owner.FromWorld(world) - new Vector2(area.X, area.Y);
        if (!IsFilledAt(position / area.Size)) return false;
        return shown.AlphaAt(new Vector2(
            ToImageFraction(position.X, area.Width, shown.Size.X, shown.Border.Left, shown.Border.Right),
            ToImageFraction(position.Y, area.Height, shown.Size.Y, shown.Border.Bottom, shown.Border.Top))) >= alphaHitTestMinimumThreshold;
    }

    /// <summary>
    /// Compares the distance from the side where the fill starts. Filling to the left at 0.3, a tap
    /// at x = 0.8 is 0.2 away and counts.
    /// </summary>
    bool IsFilledAt(Vector2 fraction) => fillAmount >= fillDirection switch
    {
        FillDirection.Left => 1 - fraction.X,
        FillDirection.Up => fraction.Y,
        FillDirection.Down => 1 - fraction.Y,
        _ => fraction.X,
    };

    /// <summary>Maps a position along one axis of the rectangle to the unstretched image, as a fraction of its length.</summary>
    float ToImageFraction(float position, float length, float imageLength, float near, float far)
    {
        var nearEnd = near * BorderScale;
        var farEnd = far * BorderScale;
        var ends = nearEnd + farEnd;
        // Borders that don't fit shrink in proportion: two ends of 30 in a length of 40 become 20
        // each.
        if (ends > length)
        {
            nearEnd = nearEnd * length / ends;
            farEnd = farEnd * length / ends;
        }
        float imagePosition;
        // The ends and the middle are stretched differently. For length 200, image length 100,
        // borders 20 and scale 1, position 190 maps to 90 and position 100 to 50. The zero check
        // avoids 0 / 0.
        if (position <= nearEnd) imagePosition = nearEnd == 0 ? 0 : position / nearEnd * near;
        else if (length - position <= farEnd) imagePosition = imageLength - (length - position) / farEnd * far;
        else imagePosition = near + (imageLength - near - far) * (position - nearEnd) / (length - farEnd - nearEnd);
        return Math.Clamp(imagePosition / imageLength, 0, 1);
    }
}
