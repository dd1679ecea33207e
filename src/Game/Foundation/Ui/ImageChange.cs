/// <summary>Switches between several images, optionally together with those of its children, and can blink between the first two.</summary>
public sealed class ImageChange : Component
{
    const float BlinkTime = 0.3f;

    public List<Sprite?> listSprite = [];
    public Action<int>? changeCallBack;

    SpriteRenderer? mSpriteRenderer;
    Image? tmp;

    protected override void OnCreate()
    {
        mSpriteRenderer = GetOrNull<SpriteRenderer>();
        tmp = GetOrNull<Image>();
    }

    protected override void OnDisable() => StopFade();

    /// <summary>
    /// Without a SpriteRenderer, the list isn't read at all, yet the callback still runs. With one,
    /// an index outside the list throws.
    /// </summary>
    public void ChangeImage(int index)
    {
        mSpriteRenderer?.Sprite = listSprite[index];
        changeCallBack?.Invoke(index);
    }

    /// <summary>Switches an image on a canvas; a null entry hides it.</summary>
    public void ChangeImageUI(int ind, bool navetiveSize = false)
    {
        // Looked up again because this can be called before OnCreate has run, for example by
        // ChangeAll on an inactive child.
        tmp ??= GetOrNull<Image>();
        if (tmp == null) return;
        var sprite = listSprite[ind];
        tmp.IsOn = sprite != null;
        // A null entry ends here, so the callback isn't told about it.
        if (sprite == null) return;
        tmp.Sprite = sprite;
        changeCallBack?.Invoke(ind);
        if (navetiveSize) Owner.MakeRect().Size = sprite.Size;
    }

    public void ChangeAll(int index, bool UI)
    {
        foreach (var one in Owner.GetAllBelow<ImageChange>(withInactive: true))
        {
            if (UI) one.ChangeImageUI(index);
            else one.ChangeImage(index);
        }
    }

    public void SetDefautColor() => SetColorAll(Color.White);

    public void SetColorAll(Color color)
    {
        foreach (var one in Owner.GetAllBelow<SpriteRenderer>(withInactive: true)) one.Tint = color;
    }

    public void Fade() => FadeIn();
    public void FadeIn() => Blink(1, FadeOut);
    public void FadeOut() => Blink(0, FadeIn);
    public void StopFade() => Tweens.Kill(this);

    /// <summary>
    /// Shows one image and schedules the opposite step, so FadeIn and FadeOut keep calling each
    /// other every 0.3 s until StopFade or OnDisable breaks the chain.
    /// </summary>
    void Blink(int index, Action next)
    {
        // Drops the pending step, which has this component as its id; otherwise a second Fade
        // would start another chain beside the first.
        StopFade();
        if (mSpriteRenderer != null) ChangeImage(index);
        else ChangeImageUI(index);
        Tweening.Call(BlinkTime, next, this);
    }
}
