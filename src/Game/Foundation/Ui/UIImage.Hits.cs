public partial class UIImage
{
    /// <summary>Taps count only where the picture is at least this opaque; 0 takes the whole rectangle.</summary>
    public float alphaHitTestMinimumThreshold;

    protected override bool IsMetAt(Vector2 world)
    {
        if (alphaHitTestMinimumThreshold <= 0) return true;
        if (alphaHitTestMinimumThreshold > 1) return false;
        if (activeSprite is not { } shown || Owner.Rect is not { } rect) return true;
        var area = rect.Local;
        var place = Owner.FromWorld(world) - new Vector2(area.X, area.Y);
        if (!IsUncovered(place / area.Size)) return false;
        return shown.AlphaAt(new Vector2(
            InPicture(place.X, area.Width, shown.Size.X, shown.Border.Left, shown.Border.Right),
            InPicture(place.Y, area.Height, shown.Size.Y, shown.Border.Bottom, shown.Border.Top))) >= alphaHitTestMinimumThreshold;
    }

    bool IsUncovered(Vector2 share) => fillAmount >= fillDirection switch
    {
        FillDirection.Left => 1 - share.X,
        FillDirection.Up => share.Y,
        FillDirection.Down => 1 - share.Y,
        _ => share.X,
    };

    /// <summary>Maps a position along one axis of the rectangle to the unstretched image, as a fraction of its length.</summary>
    float InPicture(float place, float length, float pictureLength, float near, float far)
    {
        var (nearEnd, farEnd) = (near * BorderScale, far * BorderScale);
        if (nearEnd + farEnd > length) (nearEnd, farEnd) = (nearEnd * length / (nearEnd + farEnd), farEnd * length / (nearEnd + farEnd));
        float inPicture;
        if (place <= nearEnd) inPicture = nearEnd == 0 ? 0 : place / nearEnd * near;
        else if (length - place <= farEnd) inPicture = pictureLength - (length - place) / farEnd * far;
        else inPicture = near + (pictureLength - near - far) * (place - nearEnd) / (length - farEnd - nearEnd);
        return Math.Clamp(inPicture / pictureLength, 0, 1);
    }
}
