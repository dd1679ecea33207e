namespace PimbrelJump;

public sealed partial class CameraFollowController
{
    // Half of it: a good player sees little else, and the maps must stay lovely.
    static readonly Color streakTint = Color.Bytes(114, 117, 232);

    /// <summary>By map: the picture behind everything, what stands before it, and the ground.</summary>
    public List<Sprite> _listBackGround = [];
    public List<SceneObject> decorations = [], _listMapGround = [];

    /// <summary>Maps that were not drawn yet.</summary>
    public List<int> indexSelectionMap = [];

    Image _backGrounImg = null!;

    /// <summary>What stands behind the tower on the present map, picture and all; a streak tints it.</summary>
    readonly List<Renderer> scenery = [];

    /// <summary>Where the background stands or goes; where another map takes over, half way up unless the tower has grown.</summary>
    float height, savePosY;

    /// <summary>The next map begins at its foot.</summary>
    bool checkMaxPosY = true;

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
        if (checkMaxPosY) savePosY = 0;
        height = checkMaxPosY ? oldPosY : savePosY;
        checkMaxPosY = false;
        background.AnchoredPosition = background.AnchoredPosition with { Y = height };
        _backGrounImg.Sprite = _listBackGround[index];
        decorations[index].ActiveSelf = true;
        scenery.Clear();
        scenery.AddRange([_backGrounImg, .. _listMapGround[index].GetAllBelow<Renderer>(), .. decorations[index].GetAllBelow<Renderer>()]);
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

    public void FXSetBackGround() { }

    void Tint(Color color, float seconds)
    {
        Tweens.Kill(_backGrounImg);
        if (_backGrounImg.Tint == color) return;
        Tweening.Color(_backGrounImg.Tint, color, seconds, TintScenery, _backGrounImg).Ease(Ease.Linear);
    }

    void TintScenery(Color tint)
    {
        foreach (var part in scenery) part.Tint = tint;
    }
}
