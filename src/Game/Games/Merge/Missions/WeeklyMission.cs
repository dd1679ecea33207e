using System.Text.Json.Serialization;

/// <summary>A weekly mission and its progress.</summary>
public struct WeeklyMission
{
    public WeeklyMissionEnum typeMission;

    /// <summary>Path of the mission's icon.</summary>
    public string spriteDescription;

    /// <summary>Key of a text with a placeholder for the amount.</summary>
    public string description;
    public int amount, star, progress;

    [JsonIgnore] public readonly float CompletedFraction => amount <= 0 ? 1 : Math.Min(1, (float)progress / amount);
}
