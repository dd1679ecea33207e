/// <summary>Stores the counter, the current milestone and its target for every mission.</summary>
public static class DataMissionGet
{
    static DataMissionGet() => Statics.OnReset(static () =>
    {
        Counted = null;
        ChosenMission = null;
    });

    /// <summary>Called with the increase when a counter grows.</summary>
    public static Action<EMission, int>? Counted { get; set; }

    /// <summary>The achievement for which the player started the current game, so that the game can open the right mode.</summary>
    public static EMission? ChosenMission { get; set; }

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

    /// <summary>Returns the current milestone's target, or -1 if none was set yet.</summary>
    public static int GetScoreCheckMission(EMission mission) => Prefs.GetInt($"score_mission_check_current_{mission}", -1);
}
