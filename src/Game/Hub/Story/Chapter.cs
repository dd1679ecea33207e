namespace Pimbrel;

/// <summary>A place that the player restores.</summary>
public sealed class Chapter
{
    /// <summary>Unique name; also the name of its scene object and the prefix of its save key.</summary>
    public string chapterName = "";
    public StoryState storyState = new();

    /// <summary>Template of the scene.</summary>
    public string chapterPrefab = "";
    public DataChapter dataChapter = new();

    /// <summary>Whether the player has reached the chapter.</summary>
    public bool isUnlocked
    {
        get => Prefs.GetBool(chapterName + "_Unlocked");
        set => Prefs.SetBool(chapterName + "_Unlocked", value);
    }
}
