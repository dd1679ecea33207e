namespace Pimbrel;

/// <summary>How a chapter looks in the list of the story.</summary>
public sealed class StoryState
{
    /// <summary>Key of the title's text.</summary>
    public string nameChapter = "";
    public Sprite? icon;
}
