namespace Fazzle;

/// <summary>The lamp at a cable's fixed end.</summary>
public sealed class Root : Component
{
    const float CapOffsetY = 0.52f;

    public required Sprite onSprite, offSprite;
    public required SpriteRenderer spriteRenderer;

    /// <summary>The note that the lamp plays when it lights up.</summary>
    public required string sound;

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
