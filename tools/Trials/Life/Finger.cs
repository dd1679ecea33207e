using Simulator;

/// <summary>Taps objects in reach, then waits for the effect and for any ad to end.</summary>
sealed class Finger(HeadlessHost host)
{
    const float SecondsAfterTap = 0.7f, LongestAd = 20;

    public HeadlessHost Host => host;

    /// <summary>Taps an object by name; returns false if it is missing or covered.</summary>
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

    public void Tap(SceneObject target)
    {
        host.Tap(target.ToWorld(target.Rect.Local.Center));
        Wait();
    }

    /// <summary>Clicks a button directly, because it may be on another page.</summary>
    public void Press(Button button)
    {
        button.Clicked!();
        Wait();
    }

    public void CloseTop()
    {
        PopupRoot.GoBack();
        Wait();
    }

    void Wait()
    {
        host.Run(SecondsAfterTap);
        if (FullScreenAd.IsOpen && host.RunUntil(static () => !FullScreenAd.IsOpen, LongestAd)) host.Run(SecondsAfterTap);
    }
}
