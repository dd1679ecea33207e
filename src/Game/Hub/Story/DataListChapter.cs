namespace Pimbrel;

/// <summary>All chapters in order.</summary>
public sealed class DataListChapter
{
    public List<Chapter> chapter = [];
}
