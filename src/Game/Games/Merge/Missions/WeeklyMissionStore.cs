using System.Globalization;

namespace Merge;

/// <summary>Keeps the current week, its missions and their gift in the preference store.</summary>
static class WeeklyMissionStore
{
    const string WeekStartTimeKey = "WeekStartTime", GiftKey = "MissionGift";
    const string MissionsKey = "CurrentMissionSO", MissionProgressKey = "MissionProgress_";

    public static readonly TimeSpan Week = TimeSpan.FromDays(7);

    /// <summary>The text from which <see cref="cachedMissions"/> were parsed.</summary>
    static string cachedText = "null";

    /// <summary>The last missions that were parsed, cached because every merge reads them.</summary>
    static List<WeeklyMission>? cachedMissions;

    public static bool HasMissions => Prefs.Has(MissionsKey);

    /// <summary>Stars of completed missions that the player hasn't claimed yet. They are kept when a new week starts.</summary>
    public static int GiftStars
    {
        get => Prefs.GetInt(GiftKey);
        set => Prefs.SetInt(GiftKey, value);
    }

    /// <summary>Start of the current week, or null if none is stored or it can't be read.</summary>
    public static DateTimeOffset? WeekStart
    {
        get
        {
            var text = Prefs.GetString(WeekStartTimeKey);
            return DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var time) ? time : null;
        }
        set => Prefs.SetString(WeekStartTimeKey, value?.ToString("O", CultureInfo.InvariantCulture));
    }

    /// <summary>Returns the missions with their progress, or null if there are none or they can't be read.</summary>
    public static List<WeeklyMission>? Load()
    {
        var text = Prefs.GetString(MissionsKey, "null");
        if (text != cachedText)
        {
            cachedMissions = Parse(text);
            cachedText = text;
        }
        return cachedMissions?.Select(WithProgress).ToList();

        static WeeklyMission WithProgress(WeeklyMission mission, int index) =>
            mission with { progress = Prefs.GetInt(ProgressKey(index), mission.progress) };
    }

    /// <summary>
    /// Starts a new week if the last one is over or, after the clock was set back, in the future. Replaces unreadable missions.
    /// </summary>
    public static void EnsureCurrentWeek(WeeklyMissionSO[] sets)
    {
        var age = Time.LocalNow - WeekStart;
        var isCurrent = age >= TimeSpan.FromDays(-1) && age < Week;
        var newMissions = sets[Dice.Shared.Next(sets.Length)].missions;
        // All sets have the same number of missions.
        if (isCurrent && Load()?.Count == newMissions.Count) return;
        if (isCurrent) Log.Warn("Failed to load mission progress or mission count mismatch");
        Prefs.Atomically(() =>
        {
            if (!isCurrent) WeekStart = Time.LocalNow;
            Prefs.SetString(MissionsKey, Json.Write(new WeeklyMissionData { missions = newMissions }));
            for (var i = 0; i < newMissions.Count; i++) Prefs.Delete(ProgressKey(i));
        });
    }

    /// <summary>Saves a mission's progress under a separate key, so that each merge writes little.</summary>
    public static void SaveProgress(int index, int progress) => Prefs.SetInt(ProgressKey(index), progress);

    static List<WeeklyMission>? Parse(string text) =>
        Json.TryRead(text, "the list of weekly missions", out WeeklyMissionData? data) ? data?.missions : null;

    static string ProgressKey(int index) => MissionProgressKey + index.ToString(CultureInfo.InvariantCulture);

    sealed class WeeklyMissionData
    {
        public List<WeeklyMission> missions = [];
    }
}
