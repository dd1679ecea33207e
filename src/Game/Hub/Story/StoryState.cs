namespace Pimbrel;

/// <summary>A chapter's title and picture.</summary>
public sealed class StoryState
{
    /// <summary>Key of the title's text.</summary>
    public string nameChapter = "";
    public Sprite? icon;
}
