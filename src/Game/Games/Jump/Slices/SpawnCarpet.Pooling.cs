namespace PimbrelJump;

public sealed partial class SpawnCarpet
{
    const int MaxSlices = 15;

    /// <summary>Every slice, oldest first; once there are <see cref="MaxSlices"/>, the oldest is reused.</summary>
    public List<PimbrelCarpet> listCarpet = [];
    public int carcount;

    /// <summary>Creates a slice below a parent.</summary>
    public required Func<SceneObject, PimbrelCarpet> sliceTemplate;

    PimbrelCarpet CreateNewCarpet(SceneObject from)
    {
        var slice = GetCarpet();
        slice.number = carcount;
        slice.Owner.Name = $"blabla{carcount++}";
        slice.Mirror(fromRight: from.Name != "leftPos");
        slice.checkRocket = slice.checkShield = slice.checkSkin = slice.checkBack = slice.isTouched = false;
        slice.ResetDisplay();
        var isGift = Game.hasRocket || Game.hasShield || Game.hasSkin;
        var hides = !isGift && !Game.isBoost && (fade || fadeUpper);
        slice.type = isGift ? PimbrelCarpet.WithGift : hides ? PimbrelCarpet.Fading : PimbrelCarpet.Plain;
        if (isGift) PlaceGift(slice);
        if (hides) slice.PrepareFade(apper, fadeTime, fadeDuration);
        slice.rod.ActiveSelf = !hides;
        slice.rod.Parent!.LocalPosition = PimbrelCarpet.StickPosition;
        slice.skeletonAnimation.ClearTracks();
        slice.skeletonAnimation.SortingOrder = slice.rod.Get<SpriteRenderer>().SortingOrder = Game.initSortingLayer++;
        return slice;
    }

    PimbrelCarpet GetCarpet()
    {
        PimbrelCarpet slice;
        if (listCarpet.Count < MaxSlices)
        {
            slice = sliceTemplate(Owner);
            ChangeCarpet(slice);
        }
        else
        {
            slice = listCarpet[0];
            listCarpet.RemoveAt(0);
            Tweens.Kill(slice.Owner);
        }
        listCarpet.Add(slice);
        return slice;
    }

    /// <summary>Applies the current style to a slice.</summary>
    public void ChangeCarpet(PimbrelCarpet? obj)
    {
        if (!obj.Exists()) return;
        obj.skeletonAnimation.Skin = SliceStyle.SkinOf(Game.currentMap);
        obj.fxPerfectStreak.Show(SliceStyle.StreakOf(Game.currentMap));
    }

    /// <summary>Moves the mitt back to the slice that it pushes in.</summary>
    public void ShowStick(PimbrelCarpet slice)
    {
        Tweens.Kill(slice.rod.Parent!);
        slice.rod.Parent!.LocalPosition = PimbrelCarpet.StickPosition;
    }
}
