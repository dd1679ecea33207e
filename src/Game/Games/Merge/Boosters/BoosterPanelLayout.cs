using Games;

namespace Merge;

/// <summary>Five round booster buttons in a row, below the jar or above it.</summary>
static class BoosterPanelLayout
{
    const float Size = 144, Spacing = 200, BottomMargin = 96, TopMargin = 250, RowHeight = 210, HiddenMargin = 400;

    static readonly (EBoosterType Type, EFeature Feature)[] order =
    [
        (EBoosterType.BOMB, EFeature.BOMB), (EBoosterType.EVOLUTION, EFeature.EVOLUTION), (EBoosterType.CLEAR, EFeature.CLEAR),
        (EBoosterType.SHAKE, EFeature.SHAKE), (EBoosterType.DRAG, EFeature.MOVE),
    ];

    /// <summary>How far the row pushes down everything in the upper corners.</summary>
    public static float TopInset => ConfigManager.CF_BoosterPosition % 2 == 0 ? 0 : RowHeight;

    public static UIBoosterPanel Build(SceneObject screen, string name, bool isAbove)
    {
        var hint = AddHint(screen, name + "Hint");
        var edge = isAbove ? 1 : 0;
        var panel = screen.Ui(name, 0, 0, Canvas.Size.X, 190, anchor: new Vector2(0.5f, edge));
        return panel.Add(new UIBoosterPanel
        {
            inPosition = new Vector2(0, isAbove ? -TopMargin : BottomMargin),
            startPosition = new Vector2(0, isAbove ? HiddenMargin : -HiddenMargin),
            boosterBackGround = hint,
            confirmPanel = AddConfirmation(screen, name + "Question"),
            boosterButtons = [.. order.Select((booster, i) => AddButton(panel, booster.Type, booster.Feature, (i - 2) * Spacing))],
        });
    }

    static UIBoosterButton AddButton(SceneObject panel, EBoosterType type, EFeature feature, float x)
    {
        var name = type.ToString().ToLowerInvariant();
        var button = panel.Ui("Booster-" + name, x, 0, Size, Size).Picture("art/ui/round-cream").Tappable();
        var icon = button.Ui("Icon", 0, 6, 109, 109).Picture("art/merge/booster-" + name);
        var stock = button.Ui("Stock", 54, -50, 62, 62).Picture("art/ui/badge-dot");
        var amount = stock.UiFill("Value", new Border(8, 10, 8, 6)).Text("", 38, Color.White, outline: 5).Get<Label>();
        var more = button.Ui("More", 54, -50, 66, 66).Picture("art/ui/round-leaf").Icon("art/ui/icon-plus", 38, 0, 3);
        var cancel = button.Ui("Cancel", 0, 0, 72, 72).Picture("art/ui/button-close");
        var locked = button.Ui("Lock", 0, 0, Size, Size);
        locked.Ui("Picture", 0, 18, 62, 62).Picture("art/ui/icon-lock").Get<Image>().KeepProportions = true;
        var level = locked.Ui("Level", 0, -34, 110, 44).Text("", 30).Get<Label>();
        return button.Add(new UIBoosterButton
        {
            boosterType = type,
            feature = feature,
            holdAmount = stock,
            amountText = amount,
            adIcon = more,
            objActive = icon,
            cancerIcon = cancel,
            unlock = locked,
            levelUnlockText = level,
        });
    }

    static SceneObject AddHint(SceneObject screen, string name)
    {
        var hint = screen.UiFill(name);
        hint.ActiveSelf = false;
        hint.UiFill("Glow").Picture("art/merge/edge-glow", Palette.Lemon.WithAlpha(0.6f));
        // The rings around the fruits stand out against the dimmed jar.
        var jar = hint.Ui("Jar");
        jar.Add(new Image { Tint = Palette.Plum.WithAlpha(0.08f), TakesPointers = false });
        var banner = jar.Ui("Banner", 0, -70, 700, 96, anchor: new Vector2(0.5f, 1)).Picture("art/ui/counter");
        banner.Ui("Text", -30, 2, 560, 60).TextByKey("merge_pick", 44, Color.White, outline: 6);
        var cancel = banner.Ui("Cancel", 306, 0, 88, 88).Picture("art/ui/button-close")
            .Tappable(static () => Observer.Notify(UIBoosterPanel.CancelUseBoosterKey));
        hint.Add(new BoosterBackGround { rect = jar, cancel = cancel.Get<Button>() });
        return hint;
    }

    static UIBoosterConfirmPanel AddConfirmation(SceneObject screen, string name)
    {
        var popup = screen.Ui(name);
        popup.ActiveSelf = false;
        var window = popup.Window("merge_clear", 860, 860, null, "popup-2", "ribbon-tangerine");
        window.Ui("Picture", 0, 160, 260, 260).Picture("art/merge/booster-clear");
        var question = window.Ui("Question", 0, -70, 700, 130).Text("", 46, wrap: true).Get<Label>();
        var no = window.ClickButton("No", -190, -270, 320, 150, "strawberry", "merge_no").UseForBackKey();
        var yes = window.ClickButton("Yes", 190, -270, 320, 150, "leaf", "merge_yes");
        return popup.Add(new UIBoosterConfirmPanel { decsText = question, yesButton = yes, noButton = no });
    }
}
