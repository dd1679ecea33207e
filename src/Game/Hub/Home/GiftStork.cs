using PimrbelTutorial;

namespace PimbrelMain;

/// <summary>The delivery bird of the home tab: it flies past and drops a gift on the button where one can now be claimed.</summary>
static class GiftStork
{
    const float Scale = 0.55f, SecondsIn = 1.6f, SecondsOut = 2.2f, SecondsToDrop = 0.8f;

    /// <summary>Offset of the gift from the bird's centre, and the bird's height above the button.</summary>
    static readonly Vector2 giftOffset = new(170, -30);
    const float Height = 190;

    public static void Send(SceneObject tab, SceneObject button)
    {
        var dropPosition = button.LocalPosition + new Vector2(-giftOffset.X * Scale, Height);
        var layer = tab.UiFill("Delivery");
        SceneObject Point(string name, float x) => layer.Ui(name, x, dropPosition.Y, 0, 0);
        var points = (Start: Point("Start", -760), Drop: Point("Drop", dropPosition.X), End: Point("End", 760));

        var bird = layer.Ui("Stork", -760, dropPosition.Y, 520, 440).Figure("art/jump/pelican", "fly-empty");
        bird.LocalScale = new Vector2(Scale);
        var gift = bird.Ui("Gift", giftOffset.X, giftOffset.Y, 150, 150).Picture("art/ui/icon-gift");
        gift.Add<GiftMove>();
        bird.Add(new StorkMove
        {
            pointA = points.Start,
            pointB = points.Drop,
            pointC = points.End,
            newParent = layer,
            gift = gift.GetOrNull<GiftMove>(),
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
