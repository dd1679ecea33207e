namespace PimbrelMain;

/// <summary>The templates of the games by number: n stands for "MiniGame/MiniGame" and n + 1.</summary>
public sealed class LoadingResources : HubSingleton<LoadingResources>
{
    public string pathMiniGameInResources = "MiniGame";

    Dictionary<int, string>? templates;

    /// <summary>Paths of the templates. Games that are still to come are missing.</summary>
    public Dictionary<int, string> keyValuePairs => templates ??= Find();

    Dictionary<int, string> Find()
    {
        var folder = $"{pathMiniGameInResources}/MiniGame";
        var found = Templates.InFolder(pathMiniGameInResources);
        if (found.Count == 0) Log.Info("Loading false");
        return found.Where(path => int.TryParse(path[folder.Length..], out _)).ToDictionary(path => int.Parse(path[folder.Length..]) - 1);
    }
}
