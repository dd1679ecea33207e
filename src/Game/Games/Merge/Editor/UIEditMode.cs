/*
 * Runs the level editor, in which a level is built by hand in the adventure mode's jar. SetUp has
 * to come before touches or buttons are handled, as it supplies the mode and the grid; Initialize
 * connects the panels and fills the bars from the item catalogue. OnFrame then drives each drag
 * through PickUp and PutDown, while new objects come in through UIDragButton, which uses the same
 * highlight and physics methods. Goals and limits live in levelData, but the objects live only in
 * the jar until SaveLevel collects them.
 */
using System.Globalization;
using Merge;

namespace Pomzig;

/// <summary>The level editor: objects are dragged from its bars into the jar and saved as a level.</summary>
public sealed class UIEditMode : ScreenUI
{
    /// <summary>A drag shorter than this is a tap, which opens the panel of a cup or a chain.</summary>
    const float MaxTapDistance = 0.15f;

    public required UILevelInfoPanel uILevelInfoPanel;
    public required UICupInfoPanel uICupInfoPanel;
    public required UIChainInfoPanel uIChainInfoPanel;
    public required TextField levelInputField, chainHeight;
    public required Label moveCountText, savePath;

    /// <summary>Parent of the level's goals.</summary>
    public required SceneObject holderMission;
    public required UIRequireDisplay requirePrefab;

    /// <summary>Parent of the buttons for boxes, rocks, cups and bugs.</summary>
    public required SceneObject buttonHolder;
    public required UIObjectButton buttonPrefab;
    public required SceneObject buttonFruitHolder;
    public required UIFruitButton fruitButtonPrefab;
    public required SceneObject trashBinRect;

    /// <summary>Whether a panel is open, which blocks input to the jar.</summary>
    public bool showInfo;

    readonly List<UIRequireDisplay> requireDisplays = [];
    /// <summary>
    /// Changed by typing in the level field, but the jar keeps its contents until LoadLevel is
    /// called.
    /// </summary>
    int levelSelect = 1;
    /// <summary>
    /// Where the next chain is created. Only the height can be changed; x stays 0, as it does when
    /// TryPlace moves a chain.
    /// </summary>
    Vector2 chainPos = new(0, 0.5f);
    SceneObject? objSelect;
    Tile? tileSelect;
    Vector2 dragStart;
    /// <summary>
    /// Stays set until a touch in the jar hits an object.
    /// </summary>
    bool freezeObject;

    public AdventureMode adventureMode { get; private set; } = null!;
    public GridDraw gridDraw { get; private set; } = null!;
    public LevelData levelData { get; private set; } = new();

    /// <summary>The cup that its panel edits.</summary>
    public Cup? cupObject { get; private set; }

    /// <summary>The chain that its panel edits.</summary>
    public ChainMission? chainObject { get; private set; }

    SceneObject levelItemContainer => adventureMode.itemContainer;

    string FileName =>
        string.Create(CultureInfo.InvariantCulture, $"Levels/Level_Edit/Level{DataLevelExtractor.ConvertLevel(levelSelect):00000}.json");

    public void SetUp(AdventureMode mode)
    {
        adventureMode = mode;
        // The grid is moved down by half a cell of 0.9. Its seven rows have their centres from
        // -2.7 to 2.7, which becomes -3.15 to 2.25 relative to the mode; the six columns run from
        // -2.25 to 2.25.
        gridDraw = new SceneObject("Grid", mode.Owner) { LocalPosition = new Vector2(0, -0.45f) }.Add<GridDraw>();
        gridDraw.DrawGrid();
    }

    public override void Initialize(UIManager uiManager)
    {
        base.Initialize(uiManager);
        // The panels hold no editor before this, and opening a fruit panel sets the editor's
        // showInfo.
        uILevelInfoPanel.Initialize(this);
        uICupInfoPanel.Initialize(this);
        uIChainInfoPanel.Initialize(this);
        levelInputField.Changed += ChangeLevel;
        chainHeight.Changed += ChangeChainHeight;
        foreach (var item in DataManager.Instance!.itemObjectContainer.container)
        {
            // Fruits go to their own bar and other items to the second one. Chain and ice get no
            // button, because ChainObject and IceObject add them instead.
            if (item.itemType == ItemType.Fruit)
                fruitButtonPrefab.Owner.Clone(buttonFruitHolder).Get<UIFruitButton>().Initialize(this, item);
            else if (item.itemID is not (ObjectIds.Chain or ObjectIds.Ice))
                buttonPrefab.Owner.Clone(buttonHolder).Get<UIObjectButton>().Initialize(this, item);
        }
        trashBinRect.ActiveSelf = false;
    }

    public void ShowLevelInfo()
    {
        // Stops OnFrame from moving objects in the jar behind the panel.
        showInfo = true;
        uILevelInfoPanel.Active(levelData, edited =>
        {
            ShowLimits(edited);
            // Keeps a new LevelData rather than the panel's own object, so that the two don't
            // share one instance.
            levelData = new LevelData(edited);
        });
    }

    public void ShowMissionInfo(MissionRequire[] goals) => UIRequireDisplay.Fill(requireDisplays, requirePrefab, holderMission, goals);

    /// <summary>Freezes the next object that is tapped in the jar.</summary>
    public void IceObject() => freezeObject = true;

    public void ChainObject()
    {
        // A level holds one chain, as LevelData has a single chainData, so a second request is
        // ignored.
        if (levelItemContainer.FindBelow<ChainMission>() != null) return;
        var chain = new ChainData { hasChain = true, itemID = ObjectIds.Chain, fruitType = FruitType.Size4, position = chainPos };
        // The temporary level contains only the chain, so nothing else is created with it, and
        // levelData learns of the chain only on saving.
        adventureMode.InitializeLevelObjects(new LevelData { chainData = chain });
    }

    public void WaterObject()
    {
        // The flag is saved with the level and also prevents a second water. LoadLevel replaces
        // levelData, so the flag then comes from the loaded level.
        if (levelData.hasWater) return;
        levelData.hasWater = true;
        Templates.Create(WaterController.Path, levelItemContainer);
    }

    public void Exit()
    {
        // The container belongs to the adventure mode and not to this screen, so its objects have
        // to be removed here.
        ClearItem(levelItemContainer);
        GameManager.Instance!.BackToMenu();
    }

    /// <summary>Saves the level to the data folder.</summary>
    public void SaveLevel()
    {
        // Has to come before the write, as levelData doesn't follow changes in the jar.
        SaveItemToLevelData();
        levelData.level = levelSelect;
        savePath.Text = DataFolder.WriteText(FileName, Json.Write(levelData))
            ? "Data saved to: " + DataFolder.PathOf(FileName)
            : "Data could not be saved";
        Log.Info(savePath.Text);
    }

    /// <summary>Loads the level from the data folder or else from the same path among the assets.</summary>
    public void LoadLevel()
    {
        // Starting from an empty level means that a missing or unreadable file clears the editor
        // instead of keeping the previous level's goals and limits.
        levelData = new LevelData();
        ClearItem(levelItemContainer);
        // The data folder comes first, so a level saved here takes precedence over the asset with
        // the same path.
        var text = DataFolder.ReadText(FileName) ?? Assets.Text(FileName);
        if (text != null && Json.TryRead(text, FileName, out LevelData? loaded)) levelData = loaded ?? levelData;
        ShowLimits(levelData);
        adventureMode.InitializeLevelObjects(levelData);
    }

    /// <summary>Highlights the cell under the pointer.</summary>
    public void Highlight(Vector2 position)
    {
        // The old cell is reset before the new one is looked up, so at most one stays lit, and
        // none when the pointer is outside the grid.
        tileSelect?.SetHighLight(false);
        tileSelect = gridDraw.TileAt(position);
        tileSelect?.SetHighLight(true);
    }

    public void EndHighlight()
    {
        tileSelect?.SetHighLight(false);
        tileSelect = null;
    }

    /// <summary>Turns an object's physics back on after it was dragged.</summary>
    public static void EnablePhysic(SceneObject obj)
    {
        // Objects without a body are left as they are.
        if (obj.GetOrNull<Body>() is not { } body) return;
        // Speed from before the drag would otherwise carry the object out of its cell.
        body.Velocity = Vector2.Zero;
        body.Simulated = true;
        // Items marked isStatic stay fixed, while other objects become dynamic and can fall.
        body.Kind = obj.GetOrNull<BaseItem>() is { isStatic: true } ? BodyKind.Static : BodyKind.Dynamic;
    }

    /// <summary>Turns an object's physics off while it is dragged, so that it doesn't push others out of their cells.</summary>
    public static void DisablePhysic(SceneObject obj)
    {
        if (obj.GetOrNull<Body>() is not { } body) return;
        body.Kind = BodyKind.Static;
        body.Simulated = false;
    }

    protected override void OnFrame()
    {
        if (showInfo || Input.Touches.Count == 0) return;
        var touch = Input.Touches[0];
        var position = adventureMode.mainCamera.ToWorld(touch.Screen);
        // The order matters: an object picked up here follows the pointer in the same frame, and
        // on release it gets its last position before PutDown.
        if (touch.Phase == TouchPhase.Began) PickUp(position);
        if (objSelect.Exists())
        {
            objSelect.Position = position;
            Highlight(position);
        }
        if (touch.Phase == TouchPhase.Ended) PutDown(touch.Screen, position);
    }

    void PickUp(Vector2 position)
    {
        if (AdventureMode.IsPointerOverUIObject()) return;
        if (Physics.At(position)?.Owner is not { } hit) return;
        // The body that was hit may belong to a child, so the search goes upwards to the object
        // that is the item or fruit.
        var obj = hit.FindAbove<BaseItem>()?.Owner ?? hit.FindAbove<Fruit>()?.Owner;
        if (obj == null) return;
        if (freezeObject)
        {
            // Cleared before the check, so tapping ice or a chain also uses up the request. The
            // return keeps the tap from starting a drag.
            freezeObject = false;
            if (obj.GetOrNull<Ice>() == null && obj.GetOrNull<ChainMission>() == null) adventureMode.PutInIce(obj, obj.Position);
            return;
        }
        objSelect = obj;
        // This is the pointer's position, not the object's centre, so a tap near an object's edge
        // still counts as a tap.
        dragStart = position;
        DisablePhysic(obj);
        trashBinRect.ActiveSelf = true;
    }

    void PutDown(Vector2 screen, Vector2 position)
    {
        if (objSelect.Exists())
        {
            // The bin is part of the interface, so the screen position is converted to canvas
            // units instead of using the world position.
            var isOverBin = trashBinRect.Rect.Contains(Canvas.FromScreen(screen));
            // The bin is checked first, so an object dropped there never reaches TryPlace, which
            // could destroy what is in a cell below the bin. Only an object that was placed can
            // open a panel: a move of 0.1 does, one of 0.15 doesn't.
            if (isOverBin || !TryPlace(objSelect, position)) objSelect.Destroy();
            else if (Vector2.Distance(position, dragStart) < MaxTapDistance) OpenPanelFor(objSelect);
        }
        // Runs even if nothing is selected any more, so that no cell stays lit and the bin doesn't
        // stay visible.
        EndHighlight();
        trashBinRect.ActiveSelf = false;
        objSelect = null;
    }

    /// <summary>Places an object in the cell at a position; a chain only takes the height. Returns false outside the grid.</summary>
    bool TryPlace(SceneObject obj, Vector2 position)
    {
        // A chain needs no cell, so it can't fail here and is removed only by the bin. Other
        // objects snap to the cell's centre and replace what was in it.
        if (obj.GetOrNull<ChainMission>() != null) obj.Position = new Vector2(0, position.Y);
        else if (gridDraw.TileAt(position) is { } tile) tile.SetObject(obj);
        else return false;
        EnablePhysic(obj);
        return true;
    }

    void OpenPanelFor(SceneObject obj)
    {
        if (obj.GetOrNull<Cup>() is { } cup)
        {
            // The panel reads this only when a fruit is confirmed, so it must stay set after the
            // drag has ended.
            cupObject = cup;
            uICupInfoPanel.Active();
        }
        else if (obj.GetOrNull<ChainMission>() is { } chain)
        {
            chainObject = chain;
            uIChainInfoPanel.Active();
        }
    }

    void ChangeLevel(string text)
    {
        // Text that isn't a whole number, such as an empty field, leaves the last valid level
        // selected.
        if (int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var level)) levelSelect = level;
    }

    void ChangeChainHeight(string text)
    {
        // Affects only the next chain that is added; one already in the jar stays where it is.
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var height)) chainPos.Y = height;
    }

    void ShowLimits(LevelData data)
    {
        ShowMissionInfo(data.missionRequires);
        moveCountText.Text = string.Create(CultureInfo.InvariantCulture, $"{data.moveAmount} Moves");
    }

    static void ClearItem(SceneObject container)
    {
        // Loops over a copy, because destroying an item can change the list of children during the
        // loop.
        foreach (var item in container.Children.ToArray()) item.Destroy();
    }

    /// <summary>Records the contents of the jar in the level data.</summary>
    void SaveItemToLevelData()
    {
        // Only what can be read from the jar is reset. Goals, limits and the water flag stay as
        // they are in levelData.
        levelData.items.Clear();
        levelData.cups = [];
        levelData.fruits = [];
        levelData.chainData = null;
        foreach (var obj in levelItemContainer.Children)
        {
            // A destroyed object can still be among the children and must not be saved.
            if (obj.IsDestroyed) continue;
            // For ice, the object inside is recorded with the ice's position, and empty ice is
            // skipped.
            if (obj.GetOrNull<Ice>() is not { } ice) AddToLevel(obj, obj.Position, inIce: false);
            else if (ice.inIceObj.Exists()) AddToLevel(ice.inIceObj, obj.Position, inIce: true);
        }
    }

    void AddToLevel(SceneObject obj, Vector2 position, bool inIce)
    {
        // The more specific kinds are tested first, as an entry in items has no fruit type and a
        // cup recorded there would lose its own.
        if (obj.GetOrNull<Fruit>() is { } fruit)
            levelData.fruits!.Add(new FruitLVData { fruitType = fruit.fruitType, position = position, inIce = inIce });
        else if (obj.GetOrNull<Cup>() is { } cup)
            levelData.cups!.Add(new CupData { itemID = ObjectIds.Cup, fruitType = cup.fruitType, position = position, inIce = inIce });
        else if (obj.GetOrNull<BaseItem>() is { } item)
            levelData.items.Add(new Items { itemID = item.id, itemType = ItemType.Object, position = position, inIce = inIce });
        // Level files list the chain among the objects as well.
        if (obj.GetOrNull<ChainMission>() is { } chain)
        {
            levelData.chainData = new ChainData
            {
                hasChain = true,
                itemID = ObjectIds.Chain,
                fruitType = chain.chainUnlockFruitType,
                position = position,
            };
        }
    }
}
