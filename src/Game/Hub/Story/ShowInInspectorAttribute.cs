namespace Pimbrel;

/// <summary>Marks the kind of task that a field applies to, for editors.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ShowInInspectorAttribute(TaskChapter.TaskType taskType) : Attribute
{
    public TaskChapter.TaskType TaskType => taskType;
}
