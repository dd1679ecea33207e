/// <summary>The counter, the milestone and its target of every mission.</summary>
public static class DataMissionGet
{
    static DataMissionGet() => Statics.OnReset(static () =>
    {
        Counted = null;
        Wanted = null;
    });

    /// <summary>Hears by how much a counter grew.</summary>
    public static Action<EMission, int>? Counted { get; set; }

    /// <summary>The achievement that leads the player into a game, for a game with a place of its own where it can be done.</summary>
    public static EMission? Wanted { get; set; }

    public static int GetIndexMissionCurrent(EMission mission) => Prefs.GetInt($"index_mission_current_{mission}");

    public static void SetIndexMissionCurrent(EMission mission, int index, int target)
    {
        Prefs.SetInt($"index_mission_current_{mission}", index);
        Prefs.SetInt($"score_mission_check_current_{mission}", target);
    }

    public static int GetScoreMissionCurrent(EMission mission) => Prefs.GetInt($"score_mission_current_{mission}");

    public static void SetScoreMissionCurrent(EMission mission, int value)
    {
        var gain = value - GetScoreMissionCurrent(mission);
        Prefs.SetInt($"score_mission_current_{mission}", value);
        if (gain > 0) Counted?.Invoke(mission, gain);
    }

    public static void Count(EMission mission) => SetScoreMissionCurrent(mission, GetScoreMissionCurrent(mission) + 1);

    /// <summary>The current milestone's target; -1 until the mission was first shown.</summary>
    public static int GetScoreCheckMission(EMission mission) => Prefs.GetInt($"score_mission_check_current_{mission}", -1);
}
