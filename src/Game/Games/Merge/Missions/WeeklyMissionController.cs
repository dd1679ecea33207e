using System.Globalization;

/// <summary>Shows the missions of the week and how long it still lasts. A week begins when the last one was seen to be over.</summary>
public class WeeklyMissionController : Component
{
    static readonly TimeSpan weekDuration = TimeSpan.FromDays(7);

    /// <summary>The sets, of which each week takes one.</summary>
    public WeeklyMissionSO[] missionSOList = [];

    /// <summary>A row; its parts are found by their names.</summary>
    public SceneObject missionPrefab = null!;
    public SceneObject missionListParent = null!;
    public Label timerText = null!;

    readonly List<SceneObject> missionUIElements = [];
    WeeklyMissionSO currentMissionSO = new();
    DateTimeOffset weekStartTime;
    int shownSeconds = -1;

    /// <summary>Counts something for the week's mission of a type, if there is one.</summary>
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
        missions[index] = missions[index] with { progress = missions[index].progress + amount };
        Prefs.Together(() =>
        {
            WeeklyMissionStore.SaveProgress(index, missions[index].progress);
            WeeklyMissionStore.Save(missions);
        });
    }

    protected override void OnStart()
    {
        missionPrefab.ActiveSelf = false;
        if (WeeklyMissionStore.WeekStart is { } stored) weekStartTime = stored;
        else StartWeek();
        InitializeMissions();
    }

    protected override void OnFrame()
    {
        UpdateTimer();
        if (Time.LocalNow < weekStartTime + weekDuration) return;
        Prefs.Together(() =>
        {
            StartWeek();
            WeeklyMissionStore.Clear(currentMissionSO.missions.Count);
        });
        InitializeMissions();
    }

    void StartWeek() => WeeklyMissionStore.WeekStart = weekStartTime = Time.LocalNow;

    void InitializeMissions()
    {
        foreach (var row in missionUIElements) row.Destroy();
        missionUIElements.Clear();
        currentMissionSO = new WeeklyMissionSO { missions = [.. missionSOList[Dice.Shared.Next(missionSOList.Length)].missions] };
        Continue(currentMissionSO.missions);
        foreach (var mission in currentMissionSO.missions) missionUIElements.Add(NewRow(mission));
        WeeklyMissionStore.Save(currentMissionSO.missions);
    }

    /// <summary>Takes over the stored missions.</summary>
    void Continue(List<WeeklyMission> missions)
    {
        if (WeeklyMissionStore.Load() is not { } saved || saved.Count != missions.Count)
        {
            if (WeeklyMissionStore.HasMissions) Log.Warn("Failed to load mission progress or mission count mismatch");
            return;
        }
        for (var i = 0; i < saved.Count; i++) missions[i] = saved[i];
    }

    SceneObject NewRow(WeeklyMission mission)
    {
        var row = missionPrefab.Clone(missionListParent);
        row.ActiveSelf = true;
        Text("DescriptionText").Say(mission.description, mission.amount);
        Text("ProgressBar/ProgressText").Text = string.Create(CultureInfo.InvariantCulture, $"{mission.progress}/{mission.amount}");
        row.Find("IconImage")!.Get<Image>()!.Sprite = Assets.Sprite(mission.spriteDescription);
        row.Find("ProgressBar/ProgressFill")!.Get<Image>()!.FillAmount = mission.Share;
        Text("Star/Star Count").Text = mission.star.ToString(CultureInfo.InvariantCulture);
        row.Find("Star/Checkmark")!.ActiveSelf = mission.Share >= 1;
        row.Find("Star/Star Count")!.ActiveSelf = mission.Share < 1;
        return row;

        Label Text(string path) => row.Find(path)!.Get<Label>()!;
    }

    void UpdateTimer()
    {
        var left = weekStartTime + weekDuration - Time.LocalNow;
        if (left < TimeSpan.Zero) left = TimeSpan.Zero;
        var seconds = (int)left.TotalSeconds;
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        timerText.Text = string.Create(CultureInfo.InvariantCulture, $"{left.Days:D2}D:{left.Hours:D2}H:{left.Minutes:D2}M:{left.Seconds:D2}S");
    }
}
