/// <summary>A stored order of levels that takes the place of the built-in one.</summary>
public class ConfigLevelOrder
{
    public string? version;
    public string levelOrder = "";
}
