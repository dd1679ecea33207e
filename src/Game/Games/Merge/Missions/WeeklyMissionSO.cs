/// <summary>A set of missions for one week.</summary>
public class WeeklyMissionSO
{
    public List<WeeklyMission> missions = [];
}
