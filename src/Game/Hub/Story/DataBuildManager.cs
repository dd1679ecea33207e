namespace Pimbrel;

/// <summary>The chapter goal handed to the game that is played, and where the game reports that it was reached.</summary>
public sealed class DataBuildManager : Singleton<DataBuildManager>
{
    /// <summary>Fruit to reach.</summary>
    public int mergeType { get; set; }

    /// <summary>Score to reach.</summary>
    public int jumpHeight { get; set; }

    /// <summary>Template of the gift to catch.</summary>
    public string fishingPref { get; set; } = "";

    /// <summary>Picture of the goal reached last.</summary>
    public Sprite? sprite { get; set; }

    /// <summary>No goal is pending.</summary>
    public bool Is { get; set; }

    /// <summary>Notes that the goal of a kind of task was reached.</summary>
    public void IsCompleted(int type) => Is = true;

    protected override void OnStart() => Is = Prefs.GetInt("IsCompleted") == 1;
}
