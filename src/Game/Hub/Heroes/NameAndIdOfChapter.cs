namespace pimbrelController;

/// <summary>An animation of a chapter's hero and the id that chooses it.</summary>
public sealed class NameAndIdOfChapter
{
    public string nameAnimation = "";
    public string id = "";
}
