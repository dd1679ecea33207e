using Games;

namespace PimbrelJump;

/// <summary>Builds the objects that float above the tower: the hammer to catch, and the best-score tape with its crown.</summary>
static class JumpPrizes
{
    static readonly Vector2 crownPosition = World.AtPixel(300, 194) + new Vector2(0, 1);

    public static (GiftManager Gift, NewBestScore BestScore) Add(SceneObject root)
    {
        var camera = root.Get("Camera");
        var prizes = root.At("Prizes");
        var gift = AddGift(prizes);
        prizes.Add(new GiftController { gift = gift });

        var tape = prizes.At("BestScore");
        var crown = tape.At("FlyingCrown", -330 / World.PixelsPerUnit, 13 / World.PixelsPerUnit).AddSprite("crown", World.Front, 0, 0.72f);
        var hudCrown = camera.At("Crown", crownPosition.X, crownPosition.Y).AddSprite("crown", World.Front, 0, 0.72f);
        tape.ActiveSelf = false;
        hudCrown.ActiveSelf = false;
        crown.ActiveSelf = false;
        var flyingCrown = tape.Add(new FlyCrown
        {
            objectCrown = crown,
            start = crown.LocalPosition,
            objectCrownImg = hudCrown,
            _transformPositonTarget = camera.At("CrownPosition", crownPosition.X, crownPosition.Y),
        });
        tape.Add(new BoxCollider { Size = new Vector2(5.6f, 0.2f), IsTrigger = true });
        var figure = tape.AddFigure("line-score", World.Prizes, "idle");
        tape.Add(new LineScore { _animationLineScore = figure, _flyCrown = flyingCrown });
        return (gift, prizes.Add(new NewBestScore { bestScore = tape, crown = flyingCrown }));
    }

    static GiftManager AddGift(SceneObject prizes)
    {
        var gift = prizes.At("Hammer");
        gift.ActiveSelf = false;
        var glow = gift.At("Glow");
        glow.Add(new SpriteRenderer { Sprite = Assets.Sprite("art/ui/fx-rays"), SortingLayer = World.Prizes, PixelsPerUnit = 420 });
        glow.Spin(9);
        var icon = gift.At("Picture");
        icon.Add(new SpriteRenderer
        {
            Sprite = Assets.Sprite("art/ui/icon-hammer"),
            SortingLayer = World.Prizes,
            SortingOrder = 1,
            PixelsPerUnit = 190,
        });
        icon.MoveLocalYTo(0.08f, 0.7f).PingPong();
        gift.Add(new CircleCollider { Radius = 0.35f, IsTrigger = true });

        var caught = prizes.At("Caught");
        caught.Burst(World.Front, 14, 0.8f, "art/jump/fx-star-1", "art/jump/fx-glint").With(p =>
        {
            p.StartSpeed = (1.5f, 4);
            p.Life = (0.3f, 0.6f);
            p.StayBehind = true;
        });
        return gift.Add(new GiftManager { fx = caught.Add<Effect>() });
    }
}
