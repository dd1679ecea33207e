namespace PimbrelMain;

/// <summary>Scales in the cards of a list one after another whenever the list is shown.</summary>
public sealed class ListEntrance : Component
{
    const float StartScale = 0.8f, SecondsToSlideIn = 0.12f, SecondsToGrow = 0.35f, SecondsBetween = 0.07f, SecondsForAll = 0.4f;

    protected override void OnEnable() => Animate();

    // Animates again, because many lists are only filled after OnEnable.
    protected override void OnStart() => Animate();

    void Animate()
    {
        var cards = Owner.Children.Where(static card => card.ActiveSelf).ToList();
        var interval = MathF.Min(SecondsBetween, SecondsForAll / cards.Count);
        for (var i = 0; i < cards.Count; i++)
        {
            Tweens.Kill(cards[i]);
            cards[i].LocalScale = new Vector2(StartScale);
            cards[i].ScaleTo(1, SecondsToGrow).Ease(Ease.OutBack).Delay(SecondsToSlideIn + i * interval);
        }
    }
}
