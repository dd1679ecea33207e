namespace Pimbrel;

/// <summary>Tells editors for which kind of task a field counts.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ShowInInspectorAttribute(TaskChapter.TaskType taskType) : Attribute
{
    public TaskChapter.TaskType TaskType => taskType;
}
