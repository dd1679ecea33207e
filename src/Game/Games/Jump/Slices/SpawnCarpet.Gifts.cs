namespace PimbrelJump;

public sealed partial class SpawnCarpet
{
    const int SkinSlice = 10, MinSlicesToGift = 15, MaxSlicesToGift = 29;
    const int RocketSprite = 0, ShieldSprite = 1, SkinSprite = 2;

    /// <summary>Sprites of the gifts: rocket, shield, skin.</summary>
    public List<Sprite> listSprite = [];

    /// <summary>Whether the countdown to the next rocket or shield is running, and whether that gift still has to be placed.</summary>
    public bool userBooter, checkOne = true;

    /// <summary>Number of slices since the countdown began, and the number at which the gift appears.</summary>
    public int countCreateBooter, currentBooter;

    void PickGifts()
    {
        if (PimbrelMain.Instance!._pimbrelFly == FlyPimbrel.NONE) countCreateBooter++;
        if (coutMoveMapNew == SkinSlice && !Game.mapChallenge && Game.minigame._nameSkinPimbrel.Count > 0) Game.hasSkin = true;
        if (!userBooter)
        {
            currentBooter = Dice.Shared.Next(MinSlicesToGift, MaxSlicesToGift + 1);
            countCreateBooter = 0;
            checkOne = userBooter = true;
        }
        if (currentBooter == countCreateBooter && !fadeUpper && !Game.mapChallenge) PickBooster();
        if (Game.isBoost) Game.hasRocket = Game.hasShield = Game.hasSkin = false;
    }

    void PickBooster()
    {
        var isRocket = Dice.Shared.Next(2) == 1 || Game.isShield;
        if (Game.oldCarpet?.GetOrNull<PimbrelCarpet>() is not { type: not PimbrelCarpet.WithGift }) return;
        if (isRocket) Game.hasRocket = true;
        else Game.hasShield = true;
    }

    /// <summary>Puts the pending gift on a slice, unless another slice already carries it.</summary>
    public void PlaceGift(PimbrelCarpet slice)
    {
        if (Game.hasRocket && checkOne)
        {
            slice.checkRocket = true;
            checkOne = false;
            Show(slice, RocketSprite);
        }
        else if (Game.hasSkin)
        {
            slice.checkSkin = Game.isSkin = true;
            Game.hasSkin = false;
            Show(slice, SkinSprite);
        }
        else if (Game.hasShield && checkOne)
        {
            slice.checkShield = true;
            checkOne = false;
            Show(slice, ShieldSprite);
        }
    }

    void Show(PimbrelCarpet slice, int spriteIndex)
    {
        slice.giftCarpet.LocalScale = Vector2.One;
        slice.giftCarpet.ActiveSelf = true;
        slice.giftCarpet.Get<SpriteRenderer>().Sprite = listSprite[spriteIndex];
    }
}
