namespace Pimbrel;

/// <summary>The tasks of a chapter as a document of their own.</summary>
public sealed class DataChapterJson
{
    public List<ListTaskChapter> listTasks = [];
}
