namespace Fazzle;

/// <summary>The lamp at a cable's fixed end.</summary>
public sealed class Root : Component
{
    const float CapOffsetY = 0.52f;

    public Sprite onSprite = null!, offSprite = null!;
    public SpriteRenderer spriteRenderer = null!;

    /// <summary>The note that the lamp plays when it lights up.</summary>
    internal string sound = "";

    public Vector2 CableEnd => Owner.Position + new Vector2(0, CapOffsetY);

    public void ChangeAppear()
    {
        spriteRenderer.Sprite = onSprite;
        PlayNote();
    }

    public void ResetAppear() => spriteRenderer.Sprite = offSprite;

    internal void PlayNote()
    {
        SoundManager.Instance.PlaySFX(sound);
        Tweens.Kill(Owner);
        Owner.LocalScale = Vector2.One;
        Owner.PunchScale(0.16f, 0.4f, 3);
    }
}
