using Hub;

namespace PimbrelMain;

/// <summary>The templates of the games by index: the path for index n is "MiniGame/MiniGame" followed by n + 1.</summary>
public sealed class LoadingResources : HubSingleton<LoadingResources>
{
    Dictionary<int, string>? templates;

    /// <summary>Paths of the templates. Games that aren't released yet are missing.</summary>
    public Dictionary<int, string> keyValuePairs => templates ??= Find();

    static Dictionary<int, string> Find()
    {
        var found = GameTable.Rows.Where(static row => row.IsReleased).ToDictionary(static row => row.Index, static row => row.Template);
        if (found.Count == 0) Log.Info("Loading false");
        return found;
    }
}
