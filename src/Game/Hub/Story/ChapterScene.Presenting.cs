using System.Collections;

public sealed partial class ChapterScene
{
    const float SecondsBetweenHops = 0.28f;
    const float EffectHeight = 110;
    const float CelebrationSeconds = 4;

    /// <summary>Shows the chapter fully rebuilt: its parts hop one after another while the hero celebrates.</summary>
    public void Present(string idle)
    {
        foreach (var part in Parts) ShowBuilt(part.Name);
        StopRoutines();
        Run(Hop(idle));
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
}
