/// <summary>A stored level order that replaces the built-in one.</summary>
public sealed class ConfigLevelOrder
{
    public string? version;

    /// <summary>The order as CSV, with a row for each level.</summary>
    public string levelOrder = "";
}
