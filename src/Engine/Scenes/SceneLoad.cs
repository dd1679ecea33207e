namespace Engine;

/// <summary>A scene being loaded: assets load on other threads; then it opens on the main thread once activation is allowed.</summary>
public sealed class SceneLoad : Wait
{
    readonly string name;
    readonly Task[] tasks;

    internal SceneLoad(string name, string[] preload, Action prepare)
    {
        this.name = name;
        tasks = [Task.Run(prepare), .. preload.Select(path => Task.Run(() => Assets.Preload(path)))];
        MainLoop.Loads.Add(this);
    }

    /// <summary>Whether the scene may open once its assets are loaded.</summary>
    public bool AllowActivation { get; set; }

    public bool IsDone { get; private set; }

    internal override bool IsOver => IsDone;

    /// <summary>Blocks until the assets are loaded, so that a manually driven clock doesn't run ahead of them.</summary>
    internal void WaitForAssets() => Task.WaitAll(tasks);

    /// <summary>Opens the scene if its assets are loaded and activation is allowed; returns false until then.</summary>
    internal bool TryOpen()
    {
        if (!AllowActivation || !tasks.All(t => t.IsCompleted)) return false;
        IsDone = true;
        try
        {
            Scenes.Load(name);
        }
        catch (Exception e)
        {
            Log.Error($"can't build scene {name}", e);
            MainLoop.Fail(e);
        }
        return true;
    }
}
