using Pimbrel;

/// <summary>Layout of the daily gift. The popup's object is hidden until the home tab opens it.</summary>
public static class DailyScreen
{
    public static UIDaily Build(SceneObject popups, Action close)
    {
        var window = popups.HubPopup("Daily", "daily_title", 900, 1240, close);
        return window.Parent!.Add<UIDaily>();
    }
}
