namespace PimbrelJump;

public sealed partial class CameraFollowController
{
    // A breath of it: the maps must stay lovely, and each its own.
    static readonly Color streakTint = Color.Lerp(Color.White, Color.Bytes(114, 117, 232), 0.35f);

    /// <summary>The map that is drawn next: chosen early, so that its tall picture is ready when it is seen.</summary>
    static int? nextMap;

    static CameraFollowController() => Statics.OnReset(static () => nextMap = null);

    /// <summary>By map: the picture behind everything, by its path, since only one is kept; what stands before it; and the ground.</summary>
    public List<string> _listBackGround = [];
    public List<SceneObject> decorations = [], _listMapGround = [];

    /// <summary>Maps that were not drawn yet.</summary>
    public List<int> indexSelectionMap = [];

    Image _backGrounImg = null!;

    /// <summary>Where the background stands or goes; where another map takes over, half way up unless the tower has grown.</summary>
    float height, savePosY;

    /// <summary>The map that is seen.</summary>
    int map;

    /// <summary>The next map begins at its foot.</summary>
    bool checkMaxPosY = true;

    /// <summary>The picture behind the map with which the next visit begins.</summary>
    public static string ChooseFirst(bool isKitchen) => JumpScenery.PictureOf((nextMap = isKitchen ? 0 : Dice.Shared.Next(JumpScenery.MapCount)).Value);

    /// <summary>Chooses a map that was not seen for longest and gets its picture ready.</summary>
    public void PrepareNextMap()
    {
        indexSelectionMap.Remove(map);
        if (indexSelectionMap.Count == 0)
        {
            CreateListSelectionIndexMap();
            indexSelectionMap.Remove(map);
        }
        nextMap ??= RandomIndex();
        Assets.Sprite(_listBackGround[nextMap.Value]);
    }

    public void CreateListSelectionIndexMap()
    {
        indexSelectionMap.Clear();
        for (var i = 0; i < decorations.Count; i++) indexSelectionMap.Add(i);
    }

    /// <summary>Draws a map that was not drawn since the list was filled.</summary>
    public int SelectionIndexMap()
    {
        if (indexSelectionMap.Count == 0)
        {
            Log.Error("List is empty!");
            CreateListSelectionIndexMap();
        }
        return RandomIndex();
    }

    public int RandomIndex()
    {
        if (nextMap is { } chosen)
        {
            nextMap = null;
            indexSelectionMap.Remove(chosen);
            return chosen;
        }
        var place = Dice.Shared.Next(indexSelectionMap.Count);
        var map = indexSelectionMap[place];
        indexSelectionMap.RemoveAt(place);
        return map;
    }

    public void SetUpMap(int index)
    {
        if (_listMapGround.Count == 0)
        {
            Log.Info("no object map");
            return;
        }
        EnableSetUpAllMap();
        _listMapGround[index].ActiveSelf = true;
        SetUpBackGroundMap(index);
    }

    public void SetUpBackGroundMap(int index)
    {
        EnableListObjectBackGround();
        map = index;
        if (checkMaxPosY) savePosY = 0;
        height = checkMaxPosY ? oldPosY : savePosY;
        checkMaxPosY = false;
        background.AnchoredPosition = background.AnchoredPosition with { Y = height };
        Tweens.Kill(_backGrounImg);
        (_backGrounImg.Sprite, _backGrounImg.Tint) = (Assets.Sprite(_listBackGround[index]), Color.White);
        decorations[index].ActiveSelf = true;
    }

    public void EnableSetUpAllMap() => _listMapGround.ForEach(static ground => ground.ActiveSelf = false);
    public void EnableListObjectBackGround() => decorations.ForEach(static decoration => decoration.ActiveSelf = false);

    /// <summary>Gives the slices of this visit, and the one on which the hero starts, their look.</summary>
    public void SetUpCarpet(int index)
    {
        if (!Enum.IsDefined((Map)index)) return;
        var game = GameManager.Instance!;
        game.currentMap = (Map)index;
        game.skeletonAnimationCarpetStart.Skin = SliceStyle.SkinOf(game.currentMap);
        count = 0;
    }

    public void StatePerfeact() => Tint(streakTint, 1);
    public void EndPerfeact() => Tint(Color.White, 0.5f);

    void Tint(Color color, float seconds)
    {
        Tweens.Kill(_backGrounImg);
        if (_backGrounImg.Tint == color) return;
        Tweening.Color(_backGrounImg.Tint, color, seconds, tint => _backGrounImg.Tint = tint, _backGrounImg).Ease(Ease.Linear);
    }
}
