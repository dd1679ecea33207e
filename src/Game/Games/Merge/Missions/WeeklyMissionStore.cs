using System.Globalization;
using System.Text.Json;

/// <summary>The week and its missions in the preference store.</summary>
static class WeeklyMissionStore
{
    const string WeekStartTimeKey = "WeekStartTime", MissionsKey = "CurrentMissionSO", MissionProgressKey = "MissionProgress_";

    sealed class WeeklyMissionData
    {
        public List<WeeklyMission> missions = [];
    }

    public static bool HasMissions => Prefs.Has(MissionsKey);

    /// <summary>Null when none was stored, or what is stored is no time.</summary>
    public static DateTimeOffset? WeekStart
    {
        get => DateTimeOffset.TryParse(Prefs.GetString(WeekStartTimeKey), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var time) ? time : null;
        set => Prefs.SetString(WeekStartTimeKey, value?.ToString("O", CultureInfo.InvariantCulture));
    }

    public static List<WeeklyMission>? Load()
    {
        try
        {
            return Json.Read<WeeklyMissionData>(Prefs.GetString(MissionsKey, "null"))?.missions;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public static void Save(List<WeeklyMission> missions) => Prefs.SetString(MissionsKey, Json.Write(new WeeklyMissionData { missions = missions }));

    public static void SaveProgress(int index, int progress) => Prefs.SetInt(ProgressKey(index), progress);

    public static void Clear(int count)
    {
        Prefs.Delete(MissionsKey);
        for (var i = 0; i < count; i++) Prefs.Delete(ProgressKey(i));
    }

    static string ProgressKey(int index) => MissionProgressKey + index.ToString(CultureInfo.InvariantCulture);
}
