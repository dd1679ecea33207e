using System.Globalization;

namespace Pomzig;

/// <summary>The level editor: objects are dragged from its bars into the jar and saved as a level.</summary>
public partial class UIEditMode : ScreenUI
{
    public UILevelInfoPanel uILevelInfoPanel = null!;
    public UICupInfoPanel uICupInfoPanel = null!;
    public UIChainInfoPanel uIChainInfoPanel = null!;
    public TextField levelInputField = null!, chainHeight = null!;
    public Label moveCountText = null!, savePath = null!;
    public SceneObject holderMission = null!, trashBinRect = null!;
    public UIRequireDisplay requirePrefab = null!;

    /// <summary>Parents and prototypes of the buttons in the two bars.</summary>
    public SceneObject buttonHolder = null!, buttonFruitHolder = null!;
    public UIObjectButton buttonPrefab = null!;
    public UIFruitButton fruitButtonPrefab = null!;

    /// <summary>Whether a panel is open, which blocks input to the jar.</summary>
    public bool showInfo;

    readonly List<UIRequireDisplay> requireDisplays = [];
    int levelSelect = 1;
    Vector2 chainPos = new(0, 0.5f);

    public AdventureMode adventureMode { get; private set; } = null!;
    public GridDraw gridDraw { get; private set; } = null!;
    public LevelData levelData { get; private set; } = new();

    SceneObject levelItemContainer => adventureMode.itemContainer;

    public void SetUp(AdventureMode mode)
    {
        adventureMode = mode;
        gridDraw = new SceneObject("Grid", mode.Owner) { LocalPosition = new Vector2(0, -0.45f) }.Add<GridDraw>();
        gridDraw.DrawGrid();
    }

    public override void Initialize(UIManager uiManager)
    {
        base.Initialize(uiManager);
        uILevelInfoPanel.Initialize(this);
        uICupInfoPanel.Initialize(this);
        uIChainInfoPanel.Initialize(this);
        levelInputField.Changed += ChangeLevel;
        chainHeight.Changed += ChangeChainHeight;
        foreach (var item in DataManager.Instance!.itemObjectContainer.container)
            if (item.itemType == ItemType.Fruit)
                fruitButtonPrefab.Owner.Clone(buttonFruitHolder).Get<UIFruitButton>().Initialize(this, item);
            else if (item.itemID is not (ObjectIds.Chain or ObjectIds.Ice))
                buttonPrefab.Owner.Clone(buttonHolder).Get<UIObjectButton>().Initialize(this, item);
        trashBinRect.ActiveSelf = false;
    }

    public void ShowLevelInfo()
    {
        showInfo = true;
        uILevelInfoPanel.Active(levelData, edited =>
        {
            ShowLimits(edited);
            levelData = new LevelData(edited);
        });
    }

    /// <summary>Freezes the next object that is tapped in the jar.</summary>
    public void IceObject() => freezeObject = true;

    public void ChainObject()
    {
        if (levelItemContainer.FindBelow<ChainMission>() != null) return;
        PlaceChain(new ChainData { hasChain = true, itemID = ObjectIds.Chain, fruitType = FruitType.Size4, position = chainPos });
    }

    public void WaterObject()
    {
        if (levelData.hasWater) return;
        levelData.hasWater = true;
        Templates.Create(WaterController.Path, levelItemContainer);
    }

    public void Exit()
    {
        ClearItem(levelItemContainer);
        GameManager.Instance!.BackToMenu();
    }

    public void ShowMissionInfo(MissionRequire[] goals) => Fill(requireDisplays, requirePrefab, holderMission, goals);

    /// <summary>Shows goals in the existing displays, and clones the prototype if there are too few.</summary>
    public static void Fill(List<UIRequireDisplay> displays, UIRequireDisplay prototype, SceneObject holder, MissionRequire[] goals)
    {
        while (displays.Count < goals.Length) displays.Add(prototype.Owner.Clone(holder).Get<UIRequireDisplay>());
        for (var i = 0; i < displays.Count; i++)
            if (i < goals.Length) displays[i].SetInfo(goals[i]);
            else displays[i].SetActive(false);
    }

    void ChangeLevel(string text)
    {
        if (int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var level)) levelSelect = level;
    }

    void ChangeChainHeight(string text)
    {
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var height)) chainPos.Y = height;
    }

    void ShowLimits(LevelData data)
    {
        ShowMissionInfo(data.missionRequires);
        moveCountText.Text = string.Create(CultureInfo.InvariantCulture, $"{data.moveAmount} Moves");
    }

    static void ClearItem(SceneObject container)
    {
        foreach (var item in container.Children.ToArray()) item.Destroy();
    }
}
