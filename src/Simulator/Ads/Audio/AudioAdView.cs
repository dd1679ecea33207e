using Platform;

namespace Simulator;

/// <summary>The image of an audio ad while its jingle plays. It is destroyed with the screen that holds its slot.</summary>
public sealed class AudioAdView : Component
{
    const float Duration = 4.8f;
    const int Order = 9000;

    /// <summary>Shows how much of the ad has played.</summary>
    public required Image Ring;

    /// <summary>What is reported once the ad has played to its end.</summary>
    public required AudioAdEvent NaturalEnding;
    public required Action<AudioAdEvent> Ended;

    AudioAdEvent ending = AudioAdEvent.Closed;
    float elapsed;

    public static AudioAdView Open(UiRect? slot, Vector2 offset, bool canSkip, Action<AudioAdEvent> ended)
    {
        var container = slot?.Owner ?? UiBuilding.NewCanvas("AudioAd", Order).Ui("Slot", offset.X, offset.Y, 150, 150);
        var size = Math.Clamp(Math.Min(container.Rect.Size.X, container.Rect.Size.Y), 90, 200);
        var game = InventedGame.Next();

        var card = container.Ui("AudioAd", 0, 0, size, size).Picture("art/ui/round-cream", takesPointers: true);
        card.Ui("Game", 0, size * 0.04f, size * 0.72f, size * 0.72f).Picture("art/ads/" + game.Picture);
        var ring = card.UiFill("Ring", -size * 0.016f).Picture("art/ui/fx-ring", Color.Hex("#9A6BE0")).Get<Image>();
        ring.Fill = FillMode.Clockwise;
        var sound = card.Ui("Sound", size * 0.38f, size * 0.34f, size * 0.38f, size * 0.38f).Picture("art/ui/round-grape");
        sound.UiFill("Sign", size * 0.08f).Picture("art/ui/icon-sound-on");
        var badge = AdLayout.Pill(card, "Mark", 0, -size * 0.46f, size * 0.5f, size * 0.24f);
        badge.UiFill("Text", size * 0.03f).Text("AD", size * 0.15f, Color.White);

        var view = card.Add(new AudioAdView
        {
            Ring = ring,
            NaturalEnding = canSkip ? AudioAdEvent.Finished : AudioAdEvent.Closed,
            Ended = ended,
        });
        if (canSkip)
        {
            var skip = card.Ui("Skip", -size * 0.38f, size * 0.36f, size * 0.36f, size * 0.36f).Picture("art/ui/button-close");
            skip.OnTap(view.Skip);
        }
        return view;
    }

    protected override void OnStart() => Owner.Add(new AudioSource { Clip = Assets.Clip("SplashJingle") }).Play();

    protected override void OnFrame()
    {
        elapsed += Time.UnscaledDelta;
        Ring.FillAmount = elapsed / Duration;
        if (elapsed < Duration) return;
        ending = NaturalEnding;
        Owner.Destroy();
    }

    protected override void OnDestroy() => Ended(ending);

    void Skip()
    {
        ending = AudioAdEvent.Skipped;
        Owner.Destroy();
    }
}
