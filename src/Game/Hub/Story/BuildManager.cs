namespace Pimbrel;

/// <summary>Shows the present chapter and rebuilds it task by task.</summary>
public sealed partial class BuildManager : Singleton<BuildManager>
{
    /// <summary>The cards of the present group with their tasks.</summary>
    public Dictionary<UIBuildButton, TaskChapter> uIBuilds = [];
    public bool isBuilding, isNextChapter, isViewOldChapter;
}
