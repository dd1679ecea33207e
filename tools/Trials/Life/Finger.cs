/// <summary>Taps what can be reached, and looks at what came of it.</summary>
sealed class Finger(HeadlessHost host)
{
    const float Look = 0.7f;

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
        host.Run(Look);
        return true;
    }

    public void Tap(SceneObject thing)
    {
        host.Tap(thing.ToWorld(thing.Rect!.Local.Centre));
        host.Run(Look);
    }

    public void CloseTop()
    {
        PopupEntrance.GoBack();
        host.Run(Look);
    }
}
