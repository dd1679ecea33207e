namespace Engine;

/// <summary>A scene on its way: its assets are read on other threads; it opens on the main thread once it may.</summary>
public sealed class SceneLoad : Wait
{
    readonly string name;
    readonly Task[] work;

    internal SceneLoad(string name, string[] preload, Action prepare)
    {
        this.name = name;
        work = [Task.Run(prepare), .. preload.Select(path => Task.Run(() => Assets.Preload(path)))];
        MainLoop.Loads.Add(this);
    }

    /// <summary>Holds the opening back while false.</summary>
    public bool AllowActivation { get; set; }

    public bool IsDone { get; private set; }

    internal override bool IsOver => IsDone;

    /// <summary>Lets a hand-driven clock stand until the assets are there.</summary>
    internal void WaitForAssets() => Task.WaitAll(work);

    /// <summary>Opens the scene if it is its time; true once it is open.</summary>
    internal bool TryOpen()
    {
        if (!AllowActivation || !work.All(t => t.IsCompleted)) return false;
        IsDone = true;
        try
        {
            Scenes.Load(name);
        }
        catch (Exception e)
        {
            Log.Error($"the scene {name} can't be built", e);
            MainLoop.GiveUp(e);
        }
        return true;
    }
}
