using Simulator;

/// <summary>Taps what can be reached, and looks at what came of it. He sits through every ad.</summary>
sealed class Finger(HeadlessHost host)
{
    const float Look = 0.7f, LongestAd = 20;

    public HeadlessHost Host => host;

    /// <summary>Taps a thing by its name; false when it isn't there, or something covers it.</summary>
    public bool Tap(string name)
    {
        try
        {
            host.Tap(name);
        }
        catch (InvalidOperationException)
        {
            return false;
        }
        Wait();
        return true;
    }

    public void Tap(SceneObject thing)
    {
        host.Tap(thing.ToWorld(thing.Rect!.Local.Centre));
        Wait();
    }

    /// <summary>Presses a button that may lie on another page.</summary>
    public void Press(Button button)
    {
        button.Clicked!();
        Wait();
    }

    public void CloseTop()
    {
        PopupEntrance.GoBack();
        Wait();
    }

    void Wait()
    {
        host.Run(Look);
        if (FullScreenAd.IsUp && host.RunUntil(static () => !FullScreenAd.IsUp, LongestAd)) host.Run(Look);
    }
}
