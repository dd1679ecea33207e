/// <summary>The layouts of the merge game's popups, each a template named after its class.</summary>
static partial class MergePopups
{
    const string Folder = "UI/Popups/";

    public static void Register()
    {
        Add<UIMissionContainer>(Goals);
        Add<UiNotifyPopup>(Notice);
        Add<UIStartTutorial>(News);
        Add<PopupReceiveGift>(Gifts);
        Add<ChapterPrizePopup>(ChapterPrize);
        Add<UISettingPopup>(Pause);
        Add<UIContinue>(Continue);
        Add<UIBuyMorePopup>(MoreTime);
        Add<UIBonusTimePopup>(BonusTime);
        Add<UIBuyMoreBooster>(BuyBooster);
        Add<UIUnlockBooster>(NewBooster);
    }

    static void Add<T>(Action<SceneObject, T> build) where T : PopupUI, new() => Templates.Register(Folder + typeof(T).Name, root => root.FillParent().Add<T>(popup => build(root, popup)));

    /// <summary>A button that shows what it costs: a ticket.</summary>
    static (Button Button, Label Price) TicketButton(this SceneObject window, float x, float y, float width)
    {
        var button = window.Ui("PayTicket", x, y, width, 150).Picture("art/ui/button-tangerine").Tappable();
        button.Ui("Icon", -54, 5, 112, 112).Picture("art/ui/icon-ticket");
        return (button.Get<Button>()!, button.Ui("Price", 60, 4, 110, 90).Text("", 66, Color.White, outline: 9).Get<Label>()!);
    }
}
