namespace Fazzle;

/// <summary>Lights up and plays a note when a ball hits it. Each peg's note is a little higher than the previous one's.</summary>
sealed class Peg : Component
{
    const float SecondsToFade = 0.35f;

    /// <summary>Pitch of its note, from 0 to 1.</summary>
    public required float note;

    protected override void OnContactBegin(Contact contact)
    {
        const float minPitch = 0.9f, pitchRange = 0.6f;
        Tweens.Kill(Owner, complete: true);
        Owner.PunchScale(0.3f, SecondsToFade, 3);
        var sprite = Get<SpriteRenderer>();
        // A lost level is grey, and nothing in it lights up.
        if (sprite.Grey == 0) Tweening.Value(0, 1, SecondsToFade, t => sprite.Tint = Color.Lerp(Palette.Lemon, Color.White, t), Owner);
        SoundManager.Instance.PlaySFX(Assets.Clip("Pop4"), 1, minPitch + pitchRange * note);
    }
}
