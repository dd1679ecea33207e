/// <summary>An image whose sprite can be overridden, and which can take the size of its sprite. Nothing in the game uses this.</summary>
public sealed class ImageCustomer : Image
{
    public Sprite? m_OverrideSprite;

    public Sprite? activeSprite => m_OverrideSprite ?? Sprite;

    public void SetNativeSize()
    {
        if (activeSprite is { } sprite) Owner.Rect.SizeDelta = sprite.Size / PixelsPerUnit;
    }
}
