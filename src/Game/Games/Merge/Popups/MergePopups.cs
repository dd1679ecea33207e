/// <summary>The layouts of the merge game's popups, each a template named after its class.</summary>
static partial class MergePopups
{
    const string Folder = "UI/Popups/";

    public static void Register()
    {
        Add<UIMissionContainer>(Goals);
        Add<UiNotifyPopup>(Notice);
        Add<UIStartTutorial>(NewObject);
        Add<PopupReceiveGift>(Gifts);
        Add<ChapterPrizePopup>(ChapterPrize);
        Add<UISettingPopup>(Pause);
        Add<WeeklyMissionPopup>(WeeklyMissionScreen.Build);
        Add<UIContinue>(Continue);
        Add<UIBuyMorePopup>(MoreTime);
        Add<UIBonusTimePopup>(BonusTime);
        Add<UIBuyMoreBooster>(BuyBooster);
        Add<UIUnlockBooster>(NewBooster);
    }

    static void Add<T>(Action<SceneObject, T> build) where T : PopupUI, new() =>
        Templates.Register(Folder + typeof(T).Name, root => root.FillParent().Add<T>(popup => build(root, popup)));
}
