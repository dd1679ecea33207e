namespace Pimbrel;

/// <summary>Chapters as a document of their own.</summary>
public sealed class ListChapter
{
    public List<Chapter> chapter = [];
}
