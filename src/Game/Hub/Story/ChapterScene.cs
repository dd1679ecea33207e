using System.Collections;

namespace Hub;

/// <summary>A chapter's scene with the hero. Each part is shown either as found or as rebuilt, and rebuilding is animated.</summary>
public sealed class ChapterScene : Component
{
    const float SecondsToFadeOut = 0.2f, SecondsToGrow = 0.35f, SecondsToFadeIn = 0.5f;
    const float SecondsBetweenHops = 0.28f;
    const float EffectHeight = 110;
    const float CelebrationSeconds = 4;

    public required List<ChapterPart> Parts;
    public required RigRenderer Hero;
    public required Particles Sparkles, Confetti;

    /// <summary>Shows a part as rebuilt, without animation.</summary>
    public void ShowBuilt(string name)
    {
        if (Parts.Find(p => p.Name == name) is not { } part) return;
        part.Before.ActiveSelf = false;
        part.Built.ActiveSelf = true;
    }

    /// <summary>Rebuilds a part with an animation: objects spring up among sparkles, ground fades in.</summary>
    public void Build(string name)
    {
        if (Parts.Find(p => p.Name == name) is not { } part) return;
        if (part.IsGround) FadeIn(part);
        else Grow(part);
    }

    /// <summary>Shows the chapter fully rebuilt: its parts hop one after another while the hero celebrates.</summary>
    public void Present(string idle)
    {
        foreach (var part in Parts) ShowBuilt(part.Name);
        StopRoutines();
        Run(Hop(idle));
    }

    /// <summary>Returns the position of a part on the screen, in reference pixels from the centre.</summary>
    public Vector2 PositionOf(string name) =>
        Parts.Find(p => p.Name == name) is { IsGround: false } part
            ? part.Built.LocalPosition + new Vector2(0, EffectHeight)
            : Hero.Owner.LocalPosition;

    /// <summary>Fades the scene in.</summary>
    public Tween Appear(float seconds) => Fade(Owner, 0, 1, seconds);

    public void PlayHero(string animation) => Hero.Play(animation, loop: true, mix: 0.15f);

    /// <summary>Makes the hero happy for a moment when tapped, unless another animation is playing.</summary>
    public void Pet()
    {
        if (Hero.Current()?.Animation != ChapterList.Idle) return;
        SoundManager.Instance.PlaySFX("jumpSound");
        Hero.Play("happy", mix: 0.1f);
        Hero.Queue(ChapterList.Idle, loop: true);
        Sparkles.Emit(8, Hero.Owner.LocalPosition + new Vector2(0, EffectHeight));
    }

    void Grow(ChapterPart part)
    {
        // The new part appears at once, over the old one as it fades: a roof must not lose its walls in between.
        part.Built.ActiveSelf = true;
        Fade(part.Before, 1, 0, SecondsToFadeOut).OnDone(() => ShowBuilt(part.Name));
        part.Built.LocalScale = new Vector2(0.8f);
        part.Built.ScaleTo(1, SecondsToGrow).Ease(Ease.OutBack);
        Burst(part, 30);
    }

    void FadeIn(ChapterPart part)
    {
        part.Built.ActiveSelf = true;
        Fade(part.Built, 0, 1, SecondsToFadeIn).OnDone(() => ShowBuilt(part.Name));
    }

    IEnumerator Hop(string idle)
    {
        PlayHero("happy");
        Confetti.Play();
        var start = Time.Now;
        foreach (var part in Parts)
        {
            if (part.IsGround) continue;
            part.Built.LocalScale = Vector2.One;
            part.Built.ScaleTo(new Vector2(1.03f, 1.08f), 0.14f).Ease(Ease.OutQuad).Loops(2, LoopKind.Yoyo);
            Burst(part, 16);
            yield return Wait.Seconds(SecondsBetweenHops);
        }
        yield return Wait.Until(() => Time.Now - start >= CelebrationSeconds);
        PlayHero(idle);
    }

    void Burst(ChapterPart part, int count) => Sparkles.Emit(count, PositionOf(part.Name));

    static Tween Fade(SceneObject item, float from, float to, float seconds)
    {
        var group = item.GetOrAdd<Group>();
        return Tweening.Value(from, to, seconds, alpha => group.Alpha = alpha, item).Ease(Ease.InOutSine);
    }
}
