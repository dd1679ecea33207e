namespace Pimbrel;

/// <summary>Tasks that are offered together.</summary>
public sealed class ListTaskChapter
{
    public List<TaskChapter> tasks = [];
}
