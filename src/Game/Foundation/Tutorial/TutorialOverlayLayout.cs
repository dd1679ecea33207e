namespace Foundation;

/// <summary>Layout of the tutorial: the dimmed screen, a layer for the highlighted button, and the hand.</summary>
public static class TutorialOverlayLayout
{
    const int Order = 500;

    static readonly Vector2 handSize = new(220, 240);

    /// <summary>Position of the fingertip in the image of the hand, from its upper left corner.</summary>
    static readonly Vector2 fingerTip = new(58, 40);

    /// <summary>Adds the tutorial to the scene that is being built.</summary>
    public static void Build() => UiBuilding.NewCanvas(nameof(UITutorial), Order, root =>
    {
        var dimming = root.UiFill("Dimming");
        dimming.Add<Image>();
        var layer = root.UiFill("Button");
        var hand = root.Ui("Hand", 0, 0, handSize.X, handSize.Y, pivot: new Vector2(fingerTip.X, handSize.Y - fingerTip.Y) / handSize)
            .Figure("art/ui/hand");
        foreach (var part in new[] { dimming, layer, hand }) part.ActiveSelf = false;
        root.Add(new UITutorial
        {
            fillImage = dimming.Get<Image>(),
            guideButtonClick = layer,
            handRectTransform = hand,
            skeletonGraphic = hand.Get<RigRenderer>(),
        });
    });
}
