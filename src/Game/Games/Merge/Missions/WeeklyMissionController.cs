using System.Globalization;
using Merge;

/// <summary>
/// Shows the weekly missions and the time left for them. A new week starts when the game first notices that the last one is over.
/// </summary>
public sealed class WeeklyMissionController : Component
{
    /// <summary>Sets of missions, one of which is picked each week.</summary>
    public required WeeklyMissionSO[] missionSOList;

    /// <summary>Cloned for each mission. Its parts are found by name.</summary>
    public required SceneObject missionPrefab;
    public required SceneObject missionListParent;
    public required Label timerText;

    readonly List<SceneObject> missionUIElements = [];
    DateTimeOffset weekStartTime;
    int displayedSeconds = -1;

    /// <summary>Adds progress to this week's mission of a type, if there is one. Completing it adds its stars to the gift.</summary>
    public static void StaticUpdateMissionProgress(WeeklyMissionEnum typeMission, int amount)
    {
        if (!WeeklyMissionStore.HasMissions)
        {
            Log.Info("No WeeklyMissionData found in PlayerPrefs");
            return;
        }
        if (WeeklyMissionStore.Load() is not { } missions)
        {
            Log.Warn("Failed to deserialize WeeklyMissionData");
            return;
        }
        var index = missions.FindIndex(m => m.typeMission == typeMission);
        if (index < 0 || missions[index].progress >= missions[index].amount) return;

        var mission = missions[index] with { progress = missions[index].progress + amount };
        Prefs.Atomically(() =>
        {
            WeeklyMissionStore.SaveProgress(index, mission.progress);
            if (CheckMissionCompletion(mission)) WeeklyMissionStore.GiftStars += mission.star;
        });
    }

    static bool CheckMissionCompletion(WeeklyMission mission)
    {
        if (mission.progress < mission.amount) return false;
        Log.Info("Mission Completed: " + mission.description);
        return true;
    }

    /// <summary>Counts a merge and the fruit that it makes.</summary>
    public static void CountMerge(FruitType fruitType) => Prefs.Atomically(() =>
    {
        StaticUpdateMissionProgress(WeeklyMissionEnum.Pomzigs, 1);
        CountFruit(fruitType);
    });

    public static void CountFruit(FruitType fruitType) => StaticUpdateMissionProgress((WeeklyMissionEnum)fruitType, 1);

    protected override void OnStart()
    {
        missionPrefab.ActiveSelf = false;
        InitializeMissions();
    }

    protected override void OnFrame()
    {
        UpdateTimer();
        if (Time.LocalNow - weekStartTime >= WeeklyMissionStore.Week) InitializeMissions();
    }

    void InitializeMissions()
    {
        WeeklyMissionStore.EnsureCurrentWeek(missionSOList);
        weekStartTime = WeeklyMissionStore.WeekStart!.Value;
        foreach (var row in missionUIElements) row.Destroy();
        missionUIElements.Clear();
        foreach (var mission in WeeklyMissionStore.Load()!) missionUIElements.Add(NewRow(mission));
    }

    SceneObject NewRow(WeeklyMission mission)
    {
        var row = missionPrefab.Clone(missionListParent);
        row.ActiveSelf = true;
        row.Get("IconImage").Get<Image>().Sprite = Assets.Sprite(mission.spriteDescription);
        Text("DescriptionText").SetTextByKey(mission.description, mission.amount);
        Text("ProgressBar/ProgressText").Text = string.Create(CultureInfo.InvariantCulture, $"{mission.progress}/{mission.amount}");
        row.Get("ProgressBar/ProgressFill").Get<Image>().FillAmount = mission.CompletedFraction;
        Text("Star/Star Count").SetValue(mission.star);
        row.Get("Star/Checkmark").ActiveSelf = mission.CompletedFraction >= 1;
        row.Get("Star/Star Count").ActiveSelf = mission.CompletedFraction < 1;
        return row;

        Label Text(string path) => row.Get(path).Get<Label>();
    }

    void UpdateTimer()
    {
        var remaining = WeeklyMissionStore.Week - (Time.LocalNow - weekStartTime);
        if (remaining < TimeSpan.Zero) remaining = TimeSpan.Zero;
        var seconds = (int)remaining.TotalSeconds;
        if (seconds == displayedSeconds) return;
        displayedSeconds = seconds;
        timerText.SetTextByKey("merge_week_left_x",
            $"{remaining.Days:D2}", $"{remaining.Hours:D2}", $"{remaining.Minutes:D2}", $"{remaining.Seconds:D2}");
    }
}
