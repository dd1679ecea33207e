namespace Pimbrel;

/// <summary>The player's progress in the story.</summary>
public sealed class Follow
{
    /// <summary>How many chapters can be played.</summary>
    public int MaxChapter;
    public DataListChapter listChapter = new();

    /// <summary>Index of the current chapter.</summary>
    public int chapter { get => Prefs.GetInt("chapter"); set => Prefs.SetInt("chapter", value); }

    /// <summary>Index of the current task group, or the number of groups once the chapter is finished.</summary>
    public int task { get => Prefs.GetInt("task"); set => Prefs.SetInt("task", value); }

    /// <summary>Whether all chapters that exist so far are finished.</summary>
    public bool isComingSoon
    {
        get => Prefs.GetBool("isComingSoon");
        set => Prefs.SetBool("isComingSoon", value);
    }
}
