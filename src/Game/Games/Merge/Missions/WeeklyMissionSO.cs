/// <summary>A set of missions for one week.</summary>
public sealed class WeeklyMissionSO
{
    public List<WeeklyMission> missions = [];
}
