namespace Pimbrel;

/// <summary>Passes a chapter goal to the game being played, which reports here when the goal is reached.</summary>
public sealed class DataBuildManager : Singleton<DataBuildManager>
{
    const string CompletedKey = "IsCompleted";

    /// <summary>Size of the fruit to reach.</summary>
    public int mergeType { get; set; }

    /// <summary>Score to reach.</summary>
    public int jumpHeight { get; set; }

    /// <summary>Template of the gift to catch.</summary>
    public string fishingPref { get; set; } = "";

    /// <summary>Sprite of the task that the goal belongs to.</summary>
    public Sprite? sprite { get; set; }

    /// <summary>Whether no goal is pending in the game being played.</summary>
    public bool Is { get; set; }

    /// <summary>
    /// Lets the player build the current tasks of a kind (a <see cref="TaskChapter.TaskType"/>) for free, once their goal is reached.
    /// </summary>
    public void IsCompleted(int type)
    {
        if (BuildManager.Instance is not { } builder) return;
        foreach (var task in builder.uIBuilds.Values)
        {
            if ((int)task.type != type) continue;
            task.isCompleted = true;
            Is = true;
            Prefs.SetBool(CompletedKey, true);
            sprite = task.itemSprite;
        }
    }

    /// <summary>Sets the goal of a task for the next game.</summary>
    public void SetGoal(TaskChapter task)
    {
        switch (task.type)
        {
            case TaskChapter.TaskType.Jump: jumpHeight = task.height; break;
            case TaskChapter.TaskType.Merge: mergeType = task.mergeType; break;
            case TaskChapter.TaskType.Fishing: fishingPref = task.fishingPrefab; break;
            default: return;
        }
        sprite = task.itemSprite;
        Prefs.SetBool(CompletedKey, task.isCompleted);
        Is = task.isCompleted;
    }

    protected override void OnStart() => Is = Prefs.GetBool(CompletedKey);
}
