public partial class UIManager
{
    const string ScreenFolder = "UI/Screens";

    List<ScreenUI> listScreenCached = [], listScreenExist = [];

    public ScreenUI? CurrentScreen { get; set; }

    /// <summary>Replaces the current screen.</summary>
    public T ShowScreen<T>() where T : ScreenUI
    {
        if (CurrentScreen.Exists()) CurrentScreen.Deactive();
        var screen = First<T>(listScreenCached) ?? CreateScreen<T>();
        CurrentScreen = screen;
        screen.Active();
        screen.Owner.MoveToFront();
        return screen;
    }

    /// <summary>Returns a screen without showing it, creating it if needed.</summary>
    public T GetScreen<T>() where T : ScreenUI => GetScreenActive<T>() ?? CreateScreen<T>();

    public T? GetScreenActive<T>() where T : ScreenUI => First<T>(listScreenExist);

    public T CreateScreen<T>() where T : ScreenUI
    {
        var screen = Build<T>(ScreenFolder, screenHolder);
        listScreenExist.Add(screen);
        if (screen.isCache) listScreenCached.Add(screen);
        screen.Initialize(this);
        return screen;
    }

    void Remove(ScreenUI screen)
    {
        listScreenCached.Remove(screen);
        listScreenExist.Remove(screen);
        screen.Owner.Destroy();
    }
}
