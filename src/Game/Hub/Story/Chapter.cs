namespace Pimbrel;

/// <summary>A place that the player restores.</summary>
public sealed class Chapter
{
    /// <summary>Unique; also the name of its scene object and the stem of its key.</summary>
    public string chapterName = "";
    public StoryState storyState = new();

    /// <summary>Template of the scene.</summary>
    public string chapterPrefab = "";
    public DataChapter dataChapter = new();

    /// <summary>Opened.</summary>
    public bool isUnlocked
    {
        get => Prefs.GetInt(chapterName + "_Unlocked") == 1;
        set => Prefs.SetInt(chapterName + "_Unlocked", value ? 1 : 0);
    }
}
