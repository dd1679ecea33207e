namespace Pimbrel;

/// <summary>What there is to do in a chapter.</summary>
public sealed class DataChapter
{
    /// <summary>The scene's own animations: the first it starts with, the last is the hero's when a finished chapter is presented.</summary>
    public List<string> PimbAnim = [];

    /// <summary>The groups in order.</summary>
    public List<ListTaskChapter> listTasks = [];

    public int TaskCount => listTasks.Sum(static group => group.tasks.Count);
    public int BuiltCount => listTasks.Sum(static group => group.tasks.Count(static task => task.isUnlocked));
}
