namespace Pimbrel;

/// <summary>Tells editors which kind of task a field applies to.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ShowInInspectorAttribute(TaskChapter.TaskType taskType) : Attribute
{
    public TaskChapter.TaskType TaskType => taskType;
}
