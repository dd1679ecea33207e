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
        root.Add<UIEditMode>(e =>
        {
            AddTop(root, e);
            AddBars(root, e);
            e.trashBinRect = root.Ui("Trash", 0, 300, 320, 110).Picture("art/ui/button-strawberry", new Color(1, 1, 1, 0.9f))
                .Caption("Delete", 40);
            e.trashBinRect.Get<Image>().TakesPointers = false;

            var picker = Picker(root);
            e.uILevelInfoPanel = LevelInfo(root, picker);
            e.uICupInfoPanel = FruitPanel<UICupInfoPanel>(root, "Fruit for this cup", picker);
            e.uIChainInfoPanel = FruitPanel<UIChainInfoPanel>(root, "Fruit that opens the chain", picker);
            picker.Owner.MoveToFront();
        });
    }

    static void AddTop(SceneObject root, UIEditMode e)
    {
        var top = root.Ui("Top", 0, -150, Canvas.Size.X, 300, anchor: new Vector2(0.5f, 1))
            .Picture("art/ui/panel-cream", takesPointers: true);
        e.levelInputField = Field(top, "Level", -450, 90, 130, "1");
        TextButton(top, "Load", -310, 90, 140, "sky", e.LoadLevel);
        TextButton(top, "Save", -160, 90, 140, "leaf", e.SaveLevel);
        TextButton(top, "Goals", 0, 90, 160, "lemon", e.ShowLevelInfo);
        e.moveCountText = top.Ui("Moves", 200, 90, 200, 60).Text("0 Moves", 34).Get<Label>();
        TextButton(top, "Exit", 435, 90, 160, "tangerine", e.Exit);

        TextButton(top, "Freeze", -440, -10, 170, "sky", e.IceObject);
        TextButton(top, "Chain", -270, -10, 150, "grape", e.ChainObject);
        e.chainHeight = Field(top, "ChainHeight", -130, -10, 110, "0.5");
        TextButton(top, "Water", 10, -10, 150, "mint", e.WaterObject);
        e.holderMission = top.Ui("Goals", 310, -10, 420, 90).Row(4);
        e.requirePrefab = LevelModeLayout.Goal(e.holderMission, 100, 86);
        e.requirePrefab.SetActive(false);
        e.savePath = top.Ui("SavePath", 0, -105, 1000, 50).Text("", 26).Get<Label>();
    }

    static void AddBars(SceneObject root, UIEditMode e)
    {
        var bars = root.Ui("Bars", 0, 120, Canvas.Size.X, 240, anchor: new Vector2(0.5f, 0))
            .Picture("art/ui/panel-cream", takesPointers: true);
        e.buttonFruitHolder = bars.Ui("Fruits", 0, 62, Canvas.Size.X, FruitSize).Row(2);
        e.fruitButtonPrefab = Prototype<UIFruitButton>(e.buttonFruitHolder, FruitSize);
        e.buttonHolder = bars.Ui("Objects", 0, -50, Canvas.Size.X, ObjectSize).Row(10);
        e.buttonPrefab = Prototype<UIObjectButton>(e.buttonHolder, ObjectSize);
    }

    static T Prototype<T>(SceneObject holder, float size) where T : UIDragButton, new()
    {
        var button = Slot(holder, size);
        button.ActiveSelf = false;
        return button.Add(new T { iconImg = button.Get("Icon").Get<Image>() });
    }

    /// <summary>Creates a framed icon that receives pointer events.</summary>
    static SceneObject Slot(SceneObject holder, float size)
    {
        var slot = holder.Ui("Slot", width: size, height: size).Picture("art/ui/slot-normal", takesPointers: true);
        slot.Get<Image>().BorderScale = 0.4f;
        slot.Ui("Icon", 0, 0, size * 0.8f, size * 0.8f).Picture("art/merge/box").Get<Image>().KeepProportions = true;
        return slot;
    }

    static UISelectMission Picker(SceneObject root)
    {
        var panel = Panel(root, "Picker", 1000, 900, "Pick one");
        var tabs = panel.Ui("Tabs", 0, 290, 960, 90).Row(8);
        var items = panel.Ui("Items", 0, -60, 940, 560).Grid(6, new Vector2(12));
        var prototype = Slot(items, 140).OnTap(null);
        return panel.Add<UISelectMission>(p =>
        {
            p.listTabButton = [.. Enum.GetNames<ItemType>().Select((name, index) =>
                TextButton(tabs, name, 0, 0, 150, "cream", () => p.ChangeTab(index), Palette.Plum))];
            p.buttonHolder = items;
            p.missionButtonPrefab = prototype.Add(new UISelectMissionButton
            {
                iconImg = prototype.Get("Icon").Get<Image>(),
            });
            TextButton(panel, "Close", 0, -390, 240, "strawberry", p.Close);
        });
    }

    static UILevelInfoPanel LevelInfo(SceneObject root, UISelectMission picker)
    {
        var panel = Panel(root, "LevelInfo", 1000, 1060, "Goals and limits");
        return panel.Add<UILevelInfoPanel>(p =>
        {
            p.uiSelectMission = picker;
            (p.toggle, p.timeRemaining) = Limit(panel, "Seconds", 340);
            (p.fruitCountToggle, p.moveCountInput) = Limit(panel, "Drops", 230);
            (p.scoreCountToggle, p.scoreRemaining) = Limit(panel, "Points", 120);

            var icon = panel.Ui("NewGoal", -390, -30, 130, 130).Picture("art/ui/slot-normal").Ui("Icon", 0, 0, 100, 100)
                .Picture("art/ui/icon-plus");
            p.iconMissionImage = icon.Get<Image>();
            p.iconMissionImage.KeepProportions = true;
            TextButton(panel, "Pick", -220, -30, 160, "sky", p.SelectMission);
            p.requireMissionAmountInput = Field(panel, "Amount", -40, -30, 150, "1");
            TextButton(panel, "Add", 140, -30, 160, "leaf", p.AddMission);
            TextButton(panel, "Clear", 330, -30, 170, "strawberry", p.ClearAll);

            p.holderMission = panel.Ui("Goals", 0, -190, 940, 140).Row(8);
            p.requirePrefab = LevelModeLayout.Goal(p.holderMission, 150, 130);
            p.requirePrefab.SetActive(false);
            TextButton(panel, "Save", -160, -420, 280, "leaf", p.SaveInfo);
            TextButton(panel, "Close", 160, -420, 280, "strawberry", p.Close);
        });
    }

    static (Toggle, TextField) Limit(SceneObject panel, string name, float y)
    {
        var box = panel.Ui(name + "On", -390, y, 90, 90).Picture("art/ui/round-cream", takesPointers: true);
        var mark = box.Ui("Mark", 0, 4, 60, 60).Picture("art/merge/goal-tick");
        panel.Ui(name + "Text", -190, y, 260, 70).Text(name, 44);
        return (box.Add(new Toggle { Mark = mark }), Field(panel, name, 80, y, 220, "0"));
    }

    static T FruitPanel<T>(SceneObject root, string title, UISelectMission picker) where T : FruitInfoPanel, new()
    {
        var panel = Panel(root, typeof(T).Name, 800, 640, title);
        return panel.Add<T>(p =>
        {
            p.uiSelectMission = picker;
            p.iconMissionImage = panel.Ui("Fruit", 0, 90, 200, 200).Picture("art/ui/slot-normal").Ui("Icon", 0, 0, 160, 160)
                .Picture("art/ui/icon-plus").Get<Image>();
            p.iconMissionImage.KeepProportions = true;
            TextButton(panel, "Pick", -240, -180, 220, "sky", p.SelectMission);
            TextButton(panel, "Set", 0, -180, 220, "leaf", p.AddMission);
            TextButton(panel, "Close", 240, -180, 220, "strawberry", p.Close);
        });
    }

    static SceneObject Panel(SceneObject root, string name, float width, float height, string title)
    {
        var panel = root.Ui(name, 0, 0, width, height).Picture("art/ui/popup-2", takesPointers: true);
        panel.Ui("Title", 0, height / 2 - 95, width - 200, 70).Text(title, 48);
        panel.ActiveSelf = false;
        return panel;
    }

    static Button TextButton(SceneObject parent, string text, float x, float y, float width, string color, Action onTap,
        Color? textColor = null)
    {
        var button = parent.Ui(text, x, y, width, 84).Picture("art/ui/button-" + color)
            .Caption(text, 34, textColor, textColor == null ? 5 : 0, new Border(12, 8, 12, 6)).OnTap(onTap);
        button.Get<Image>().BorderScale = 0.7f;
        return button.Get<Button>();
    }

    static TextField Field(SceneObject parent, string name, float x, float y, float width, string text)
    {
        var field = parent.Ui(name + "Field", x, y, width, 80).Picture("art/ui/slot-normal", takesPointers: true);
        field.Get<Image>().BorderScale = 0.4f;
        var label = field.UiFill("Text", 12).Text(text, 40).Get<Label>();
        return field.Add(new TextField { Label = label, OnlyNumbers = true, MaxLength = 6, Text = text });
    }
}
