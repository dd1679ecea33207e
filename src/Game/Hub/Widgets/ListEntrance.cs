namespace PimbrelMain;

/// <summary>Scales in the cards of a list one after another whenever the list is shown.</summary>
public sealed class ListEntrance : Component
{
    const float StartScale = 0.8f, SecondsToGrow = 0.35f;

    /// <summary>Seconds before the first card, while the list's panel slides in.</summary>
    const float InitialDelay = 0.12f;

    /// <summary>Seconds between two cards of a short list.</summary>
    const float MaxInterval = 0.07f;

    /// <summary>Maximum seconds for all intervals together; a long list gets shorter ones.</summary>
    const float MaxTotalInterval = 0.4f;

    protected override void OnEnable() => Animate();

    // Animates again, because many lists are only filled after OnEnable.
    protected override void OnStart() => Animate();

    void Animate()
    {
        var cards = Owner.Children.Where(static card => card.ActiveSelf).ToList();
        var interval = MathF.Min(MaxInterval, MaxTotalInterval / cards.Count);
        for (var i = 0; i < cards.Count; i++)
        {
            Tweens.Kill(cards[i]);
            cards[i].LocalScale = new Vector2(StartScale);
            cards[i].ScaleTo(1, SecondsToGrow).Ease(Ease.OutBack).Delay(InitialDelay + i * interval);
        }
    }
}
