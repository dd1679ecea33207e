namespace Pimbrel;

/// <summary>Hands a game the goal of the chapter task that is played, and hears when it is reached.</summary>
public sealed class DataBuildManager : Singleton<DataBuildManager>
{
    /// <summary>The fruit to reach.</summary>
    public int mergeType { get; set; }

    /// <summary>The score to reach.</summary>
    public int jumpHeight { get; set; }

    /// <summary>Template of the gift to catch.</summary>
    public string fishingPref { get; set; } = "";

    /// <summary>Picture of what the goal brings.</summary>
    public Sprite? sprite { get; set; }

    /// <summary>No goal is open in the game being played.</summary>
    public bool Is { get; set; }

    /// <summary>The goal of a kind (a <see cref="TaskChapter.TaskType"/>) was reached: its tasks can be built.</summary>
    public void IsCompleted(int type)
    {
        foreach (var task in BuildManager.Instance?.uIBuilds.Values ?? Enumerable.Empty<TaskChapter>())
        {
            if ((int)task.type != type) continue;
            task.isCompleted = Is = true;
            Prefs.SetInt("IsCompleted", 1);
            sprite = task.itemSprite;
        }
    }

    protected override void OnStart() => Is = Prefs.GetInt("IsCompleted") == 1;
}
