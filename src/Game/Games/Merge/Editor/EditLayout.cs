/*
 * Builds the level editor's screen in code and connects it to the components that do the work.
 * Build creates the top panel, the two bars of draggable objects, the bin and the pop-up panels,
 * then adds UIEditMode with references to them, and last sets the button actions, which need the
 * finished editor. The picker comes before the panels, since they take it as a required field.
 * Hidden slots and goals serve as templates that are cloned later, and the small helpers at the
 * end keep buttons, fields and panels alike.
 */
using Merge;

namespace Pomzig;

/// <summary>Layout of the level editor. Its texts are in English only, as they are for developers.</summary>
static class EditLayout
{
    const float FruitSize = 94, ObjectSize = 108;

    public static void Register() => Templates.Register("UI/Screens/UIEditMode", Build);

    static void Build(SceneObject root)
    {
        root.FillParent();
        var top = root.Ui("Top", 0, -150, Canvas.Size.X, 300, anchor: new Vector2(0.5f, 1))
            .Picture("art/ui/panel-cream", takesPointers: true);
        // The starting text has to match UIEditMode.levelSelect, which also starts at 1: the
        // editor hears of the number only through Changed, not when the screen is built.
        var level = Field(top, "Level", -450, 90, 130, "1");
        var load = TextButton(top, "Load", -310, 90, 140, "sky");
        var save = TextButton(top, "Save", -160, 90, 140, "leaf");
        var editGoals = TextButton(top, "Goals", 0, 90, 160, "lemon");
        var moveCount = top.Ui("Moves", 200, 90, 200, 60).Text("0 Moves", 34);
        var exit = TextButton(top, "Exit", 435, 90, 160, "tangerine");

        var freeze = TextButton(top, "Freeze", -440, -10, 170, "sky");
        var addChain = TextButton(top, "Chain", -270, -10, 150, "grape");
        // Matches the starting height in UIEditMode.chainPos for the same reason as the level
        // field.
        var chainHeight = Field(top, "ChainHeight", -130, -10, 110, "0.5");
        var addWater = TextButton(top, "Water", 10, -10, 150, "mint");
        var goals = top.Ui("Goals", 310, -10, 420, 90).Row(4);
        var goal = LevelModeLayout.AddGoal(goals, 100, 86);
        // Hidden because it is only the template from which the level's goals are shown.
        goal.SetActive(false);
        var savePath = top.Ui("SavePath", 0, -105, 1000, 50).Text("", 26);

        var bars = root.Ui("Bars", 0, 120, Canvas.Size.X, 240, anchor: new Vector2(0.5f, 0))
            .Picture("art/ui/panel-cream", takesPointers: true);
        var fruits = bars.Ui("Fruits", 0, 62, Canvas.Size.X, FruitSize).Row(2);
        var (fruitSlot, fruitIcon) = Slot(fruits, FruitSize);
        var objects = bars.Ui("Objects", 0, -50, Canvas.Size.X, ObjectSize).Row(10);
        var (objectSlot, objectIcon) = Slot(objects, ObjectSize);

        var trash = root.Ui("Trash", 0, 300, 320, 110).Picture("art/ui/button-strawberry", new Color(1, 1, 1, 0.9f)).Caption("Delete", 40);
        // UIEditMode.PutDown finds the bin by comparing the pointer's position with its rectangle,
        // so the image doesn't need pointer events.
        trash.Get<Image>().TakesPointers = false;

        var picker = Picker(root);
        var levelInfo = LevelInfo(root, picker);
        // The panel's image is a required field but exists only once FruitPanel has made it, so
        // the component is created in a callback that receives the image.
        var cupInfo = FruitPanel(root, "Fruit for this cup",
            icon => new UICupInfoPanel { uiSelectMission = picker, iconMissionImage = icon });
        var chainInfo = FruitPanel(root, "Fruit that opens the chain",
            icon => new UIChainInfoPanel { uiSelectMission = picker, iconMissionImage = icon });
        // The picker was created before the panels that open it, so without this they would cover
        // it.
        picker.Owner.MoveToFront();

        var editor = root.Add(new UIEditMode
        {
            levelInputField = level,
            moveCountText = moveCount.Get<Label>(),
            chainHeight = chainHeight,
            holderMission = goals,
            requirePrefab = goal,
            savePath = savePath.Get<Label>(),
            buttonFruitHolder = fruits,
            fruitButtonPrefab = fruitSlot.Add(new UIFruitButton { iconImg = fruitIcon }),
            buttonHolder = objects,
            buttonPrefab = objectSlot.Add(new UIObjectButton { iconImg = objectIcon }),
            trashBinRect = trash,
            uILevelInfoPanel = levelInfo,
            uICupInfoPanel = cupInfo,
            uIChainInfoPanel = chainInfo,
        });
        // Actions are set only now because they are methods of the editor, which could not be
        // created before its required parts.
        load.Clicked = editor.LoadLevel;
        save.Clicked = editor.SaveLevel;
        editGoals.Clicked = editor.ShowLevelInfo;
        exit.Clicked = editor.Exit;
        freeze.Clicked = editor.IceObject;
        addChain.Clicked = editor.ChainObject;
        addWater.Clicked = editor.WaterObject;
    }

    /// <summary>Creates a framed icon that receives pointer events. It is hidden, as only its clones are shown.</summary>
    static (SceneObject Slot, Image Icon) Slot(SceneObject holder, float size)
    {
        var slot = holder.Ui("Slot", width: size, height: size).Picture("art/ui/slot-normal", takesPointers: true);
        // The clones start hidden as well; UIDragButton.Initialize shows each one when it gets its
        // item.
        slot.ActiveSelf = false;
        slot.Get<Image>().BorderScale = 0.4f;
        // The picture only fills the template, as UIDragButton.Initialize replaces it with the
        // item's icon. At 0.8 of the slot, a slot of 140 gets an icon of 112.
        var icon = slot.Ui("Icon", 0, 0, size * 0.8f, size * 0.8f).Picture("art/merge/box").Get<Image>();
        icon.KeepProportions = true;
        return (slot, icon);
    }

    static UISelectMission Picker(SceneObject root)
    {
        var panel = Panel(root, "Picker", 1000, 900, "Pick one");
        var tabs = panel.Ui("Tabs", 0, 290, 960, 90).Row(8);
        var items = panel.Ui("Items", 0, -60, 940, 560).Grid(6, new Vector2(12));
        var (slot, icon) = Slot(items, 140);
        // Gives the slot a Button without an action, as TextButton does, so that the clones have
        // one too.
        slot.OnTap(null);
        // There is one tab for each ItemType, in the order of the enum's values, so a new type
        // gets its tab without a change here. The name is both the caption and the object's name.
        var tabButtons = Enum.GetNames<ItemType>().Select(name => TextButton(tabs, name, 0, 0, 150, "cream", Palette.Plum)).ToArray();
        var close = TextButton(panel, "Close", 0, -390, 240, "strawberry");

        var picker = panel.Add(new UISelectMission
        {
            listTabButton = tabButtons,
            buttonHolder = items,
            missionButtonPrefab = slot.Add(new UISelectMissionButton { iconImg = icon }),
        });
        for (var i = 0; i < tabButtons.Length; i++)
        {
            // A for loop has one variable for all its rounds. Without this copy, each tab would
            // pass the final value, tabButtons.Length, to ChangeTab.
            var index = i;
            tabButtons[i].Clicked = () => picker.ChangeTab(index);
        }
        close.Clicked = picker.Close;
        return picker;
    }

    static UILevelInfoPanel LevelInfo(SceneObject root, UISelectMission picker)
    {
        var panel = Panel(root, "LevelInfo", 1000, 1060, "Goals and limits");
        // Each limit is a toggle with a number field beside it. The three rows are 110 apart, from
        // 340 down to 120.
        var (limitsTime, seconds) = Limit(panel, "Seconds", 340);
        var (limitsDrops, drops) = Limit(panel, "Drops", 230);
        var (needsPoints, points) = Limit(panel, "Points", 120);

        // The second Ui call adds a child to the slot, so the icon is the inner image of 100 and
        // the frame of 130 around it stays when the sprite changes.
        var icon = panel.Ui("NewGoal", -390, -30, 130, 130).Picture("art/ui/slot-normal")
            .Ui("Icon", 0, 0, 100, 100).Picture("art/ui/icon-plus").Get<Image>();
        icon.KeepProportions = true;
        var pick = TextButton(panel, "Pick", -220, -30, 160, "sky");
        var amount = Field(panel, "Amount", -40, -30, 150, "1");
        var add = TextButton(panel, "Add", 140, -30, 160, "leaf");
        var clear = TextButton(panel, "Clear", 330, -30, 170, "strawberry");

        var goals = panel.Ui("Goals", 0, -190, 940, 140).Row(8);
        var goal = LevelModeLayout.AddGoal(goals, 150, 130);
        // Hidden template for the panel's own list of goals, which is separate from the one in the
        // top panel.
        goal.SetActive(false);
        var save = TextButton(panel, "Save", -160, -420, 280, "leaf");
        var close = TextButton(panel, "Close", 160, -420, 280, "strawberry");

        var info = panel.Add(new UILevelInfoPanel
        {
            uiSelectMission = picker,
            toggle = limitsTime,
            timeRemaining = seconds,
            fruitCountToggle = limitsDrops,
            moveCountInput = drops,
            scoreCountToggle = needsPoints,
            scoreRemaining = points,
            iconMissionImage = icon,
            requireMissionAmountInput = amount,
            holderMission = goals,
            requirePrefab = goal,
        });
        pick.Clicked = info.SelectMission;
        add.Clicked = info.AddMission;
        clear.Clicked = info.ClearAll;
        save.Clicked = info.SaveInfo;
        close.Clicked = info.Close;
        return info;
    }

    static (Toggle, TextField) Limit(SceneObject panel, string name, float y)
    {
        // The suffixes keep the names of a row's parts apart: "Drops" gives DropsOn, DropsText
        // and, through Field, DropsField.
        var box = panel.Ui(name + "On", -390, y, 90, 90).Picture("art/ui/round-cream", takesPointers: true);
        var mark = box.Ui("Mark", 0, 4, 60, 60).Picture("art/merge/goal-tick");
        panel.Ui(name + "Text", -190, y, 260, 70).Text(name, 44);
        return (box.Add(new Toggle { Mark = mark }), Field(panel, name, 80, y, 220, "0"));
    }

    /// <summary>Adds a panel for choosing a fruit. The callback creates its component, which shows the choice in an image.</summary>
    static T FruitPanel<T>(SceneObject root, string title, Func<Image, T> create) where T : FruitInfoPanel
    {
        // Named after the component's type, so that the cup's and the chain's panels have
        // different names under the same root.
        var panel = Panel(root, typeof(T).Name, 800, 640, title);
        var icon = panel.Ui("Fruit", 0, 90, 200, 200).Picture("art/ui/slot-normal")
            .Ui("Icon", 0, 0, 160, 160).Picture("art/ui/icon-plus").Get<Image>();
        icon.KeepProportions = true;
        var pick = TextButton(panel, "Pick", -240, -180, 220, "sky");
        var set = TextButton(panel, "Set", 0, -180, 220, "leaf");
        var close = TextButton(panel, "Close", 240, -180, 220, "strawberry");

        // The component has to be on the panel's own object, because FruitInfoPanel shows and
        // hides its Owner.
        var info = panel.Add(create(icon));
        pick.Clicked = info.SelectMission;
        set.Clicked = info.AddMission;
        close.Clicked = info.Close;
        return info;
    }

    static SceneObject Panel(SceneObject root, string name, float width, float height, string title)
    {
        var panel = root.Ui(name, 0, 0, width, height).Picture("art/ui/popup-2", takesPointers: true);
        // Positions count from the panel's centre, so the title is 95 below the top edge: at y 225
        // for a height of 640.
        panel.Ui("Title", 0, height / 2 - 95, width - 200, 70).Text(title, 48);
        // Panels start hidden, and the component added to each one decides when to show it.
        panel.ActiveSelf = false;
        return panel;
    }

    static Button TextButton(SceneObject parent, string text, float x, float y, float width, string color, Color? textColor = null)
    {
        // The colour is the end of a picture's name, so "sky" loads art/ui/button-sky and a new
        // colour needs a picture of that name. The tap action is left empty for the caller to set
        // through Clicked.
        var button = parent.Ui(text, x, y, width, 84).Picture("art/ui/button-" + color)
            .Caption(text, 34, textColor, textColor == null ? 5 : 0, new Border(12, 8, 12, 6)).OnTap(null);
        button.Get<Image>().BorderScale = 0.7f;
        return button.Get<Button>();
    }

    static TextField Field(SceneObject parent, string name, float x, float y, float width, string text)
    {
        var field = parent.Ui(name + "Field", x, y, width, 80).Picture("art/ui/slot-normal", takesPointers: true);
        field.Get<Image>().BorderScale = 0.4f;
        var label = field.UiFill("Text", 12).Text(text, 40).Get<Label>();
        // The text is given to the label and to the field, so that what is shown and what is read
        // agree before the first edit.
        return field.Add(new TextField { Label = label, OnlyNumbers = true, MaxLength = 6, Text = text });
    }
}
