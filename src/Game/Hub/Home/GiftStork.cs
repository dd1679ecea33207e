using PimrbelTutorial;

namespace PimbrelMain;

/// <summary>The delivery bird of the home tab: it flies past and drops a gift on the button where one can now be claimed.</summary>
static class GiftStork
{
    const float Scale = 0.55f, SecondsIn = 1.6f, SecondsOut = 2.2f, SecondsToDrop = 0.8f;

    /// <summary>Height of the bird above the button.</summary>
    const float Height = 190;

    /// <summary>Distance from the centre of the tab at which the bird is outside the screen.</summary>
    const float OutsideScreen = 760;

    /// <summary>Offset of the gift from the bird's centre.</summary>
    static readonly Vector2 giftOffset = new(170, -30);

    public static void Send(SceneObject tab, SceneObject button)
    {
        var dropPosition = button.LocalPosition + new Vector2(-giftOffset.X * Scale, Height);
        var layer = tab.UiFill("Delivery");
        var start = layer.Ui("Start", -OutsideScreen, dropPosition.Y, 0, 0);
        var drop = layer.Ui("Drop", dropPosition.X, dropPosition.Y, 0, 0);
        var end = layer.Ui("End", OutsideScreen, dropPosition.Y, 0, 0);

        var bird = layer.Ui("Stork", -OutsideScreen, dropPosition.Y, 520, 440).Figure("art/jump/pelican", "fly-empty");
        bird.LocalScale = new Vector2(Scale);
        var gift = bird.Ui("Gift", giftOffset.X, giftOffset.Y, 150, 150).Picture("art/ui/icon-gift");
        bird.Add(new StorkMove
        {
            pointA = start,
            pointB = drop,
            pointC = end,
            newParent = layer,
            gift = gift.Add(new GiftMove()),
            durationToB = SecondsIn,
            durationToC = SecondsOut,
            timeDelay = 0,
            waveHeight = 26,
        });

        Tweening.Call(SecondsIn, () =>
        {
            gift.Add(new FollowGift { target = button });
            gift.ScaleTo(0.2f, SecondsToDrop).Ease(Ease.InBack).OnDone(gift.Destroy);
        }, layer);
        Tweening.Call(SecondsIn + SecondsOut, layer.Destroy, layer);
    }
}
