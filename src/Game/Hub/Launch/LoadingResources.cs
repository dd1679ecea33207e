namespace PimbrelMain;

/// <summary>The templates of the games by number: n stands for "MiniGame/MiniGame" and n + 1.</summary>
public sealed class LoadingResources : HubSingleton<LoadingResources>
{
    public string pathMiniGameInResources = "MiniGame";

    /// <summary>Paths of the templates.</summary>
    public Dictionary<int, string> keyValuePairs = [];
}
