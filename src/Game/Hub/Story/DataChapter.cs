namespace Pimbrel;

/// <summary>The tasks of a chapter.</summary>
public sealed class DataChapter
{
    /// <summary>
    /// The hero's animations: the first plays when the scene opens, the last after a task is built or the chapter is presented.
    /// </summary>
    public List<string> PimbAnim = [];

    /// <summary>The groups in order.</summary>
    public List<ListTaskChapter> listTasks = [];

    public int TaskCount => listTasks.Sum(static group => group.tasks.Count);
    public int BuiltCount => listTasks.Sum(static group => group.tasks.Count(static task => task.isUnlocked));
}
