/// <summary>A queue of popups to show one at a time in the merge game. Nothing in the game uses this.</summary>
public static class ShowPopupController
{
    public const int maxLevelShowPackAds = 130;

    public static readonly List<Action> listAction = [];
    public static bool isShowNewDay;
    public static float lastTimeBackToMenu = -30;

    static ShowPopupController() => Statics.OnReset(static () =>
    {
        listAction.Clear();
        isShowNewDay = false;
        lastTimeBackToMenu = -30;
    });

    public static int countShowPopupEventRace
    {
        get => Prefs.GetInt("count_show_popup_event_race");
        set => Prefs.SetInt("count_show_popup_event_race", value);
    }

    public static int CountShowPopupBuildingQuest
    {
        get => Prefs.GetInt("count_show_popup_building_quest", 1);
        set => Prefs.SetInt("count_show_popup_building_quest", value);
    }

    public static void showAction()
    {
        if (listAction.Count == 0) return;
        var next = listAction[0];
        listAction.RemoveAt(0);
        next();
    }
}
