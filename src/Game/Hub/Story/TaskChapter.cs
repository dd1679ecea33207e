namespace Pimbrel;

/// <summary>A part of a chapter that the player restores, for hammers or by reaching a goal in a game.</summary>
public sealed class TaskChapter
{
    /// <summary>Unique name; the prefix of the save keys.</summary>
    public string taskName = "";

    /// <summary>Names of the parts of the chapter's scene that this task rebuilds.</summary>
    public List<string> animName = [];
    public Sprite? itemSprite;
    public string key_langs = "";
    public string df_Title = "";
    public TaskType type;

    /// <summary>Hammers that a <see cref="TaskType.Heart"/> task costs.</summary>
    [ShowInInspector(TaskType.Heart)]
    public int price;

    /// <summary>Score to reach for a <see cref="TaskType.Jump"/> task.</summary>
    [ShowInInspector(TaskType.Jump)]
    public int height;

    /// <summary>Size of the fruit to reach for a <see cref="TaskType.Merge"/> task.</summary>
    [ShowInInspector(TaskType.Merge)]
    public int mergeType;

    /// <summary>Template of the gift to catch for a <see cref="TaskType.Fishing"/> task.</summary>
    [ShowInInspector(TaskType.Fishing)]
    public string fishingPrefab = "";

    /// <summary>The game in which the player must reach the goal; null for a task that costs hammers.</summary>
    public EGameGet? Game => type switch
    {
        TaskType.Jump => EGameGet.Game_Jump,
        TaskType.Merge => EGameGet.Game_Merge,
        TaskType.Fishing => EGameGet.Game_Fishing,
        _ => null,
    };

    /// <summary>Whether the task is built.</summary>
    public bool isUnlocked
    {
        get => Prefs.GetBool(taskName + "_Unlocked");
        set => Prefs.SetBool(taskName + "_Unlocked", value);
    }

    /// <summary>Whether the task is ready to be built.</summary>
    public bool isCompleted
    {
        get => Prefs.GetBool(taskName + "_Completed");
        set => Prefs.SetBool(taskName + "_Completed", value);
    }

    public enum TaskType { Heart, Jump, Merge, Fishing }
}
