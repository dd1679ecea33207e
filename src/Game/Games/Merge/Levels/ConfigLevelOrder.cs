/// <summary>A stored level order that replaces the built-in one.</summary>
public sealed class ConfigLevelOrder
{
    public string? version;
    public string levelOrder = "";
}
