using System.Collections;
using System.Globalization;

/// <summary>Counts time and moves in a merge level, and keeps the player's streaks by game mode. A level has one stage, slot 0.</summary>
public static class TrackingController
{
    static int[]? durationsPlays, totalDurations, requireTimes, moveTotals, bonus_time, moveCounts;

    /// <summary>Reported with each level, but never counted: always 0.</summary>
    static int[]? moveRemains;
    static bool isCounttime, isPauseGame;

    /// <summary>Identifies the current count, so that a routine left over from an earlier one ends.</summary>
    static int countRun;

    static TrackingController() => Statics.OnReset(() =>
    {
        OnStartGame(0);
        ClearTracking();
        ModeAndLevel = NoLevel;
    });

    /// <summary>Returns the merge game's current mode and level. The game sets this when it opens.</summary>
    public static Func<(int Mode, int Level)> ModeAndLevel { get; set; } = NoLevel;

    public static int CurrentMode => ModeAndLevel().Mode;
    public static int CurrentLevel => ModeAndLevel().Level;
    public static int CurrentStageLevel => 0;

    public static int[]? GetDurationsPlay() => durationsPlays;
    public static int[]? GetTotalDuration() => totalDurations;
    public static int[]? GetRequireTimes() => requireTimes;
    public static int[]? GetTotalMove() => moveTotals;
    public static int[]? GetRemainMove() => moveRemains;
    public static int[]? GetBonusTime() => bonus_time;
    public static int[]? GetMoveCounts() => moveCounts;

    /// <summary>Resets all measurements once a level has loaded.</summary>
    public static void OnStartGame(int numOfStageLevel)
    {
        durationsPlays = NewCounters();
        totalDurations = NewCounters();
        requireTimes = NewCounters();
        moveTotals = NewCounters();
        moveRemains = NewCounters();
        bonus_time = NewCounters();
        moveCounts = NewCounters();
        isCounttime = false;
        isPauseGame = false;

        int[] NewCounters() => new int[numOfStageLevel];
    }

    public static void SetRequireStageLevel(int requireTime, int totalMove)
    {
        Set(requireTimes, requireTime);
        Set(moveTotals, totalMove);
    }

    /// <summary>Starts counting whole seconds, at the first touch of a level.</summary>
    public static void StartCountTime()
    {
        if (isCounttime) return;
        isCounttime = true;
        countRun++;
        MainThread.Post(CountSeconds(countRun));
    }

    public static void StopCountTime() => isCounttime = false;
    public static void LogMove() => Add(moveCounts, 1);
    public static void SetBonusTime(int v) => Add(bonus_time, v);
    public static void OnPauseGame() => isPauseGame = true;
    public static void OnResumeGame() => isPauseGame = false;

    public static void OnEndGame(bool isWin, string lose_by)
    {
        var mode = CurrentMode;
        SetConsecutiveWin(isWin ? 1 : 0, isWin, mode);
        SetConsecutiveLose(isWin ? 0 : 1, !isWin, mode);
        End(isWin ? LogEvent.level_success : LogEvent.level_fail, isWin ? "" : lose_by);
    }

    public static void OnReplay() => End(LogEvent.level_retry, "");
    public static void OnBackToMenu() => End(LogEvent.level_exit, "");

    /// <summary>Removes all measurements except the number of moves, which is kept until the next level loads.</summary>
    public static void ClearTracking()
    {
        bonus_time = null;
        moveRemains = null;
        moveTotals = null;
        requireTimes = null;
        totalDurations = null;
        durationsPlays = null;
    }

    public static int ConsecutiveWin(int mode) => Prefs.GetInt(KeyOf("win", mode));
    public static int ConsecutiveLose(int mode) => Prefs.GetInt(KeyOf("lose", mode));
    public static void SetConsecutiveWin(int v, bool isAdd, int mode) =>
        Prefs.SetInt(KeyOf("win", mode), isAdd ? ConsecutiveWin(mode) + v : v);
    public static void SetConsecutiveLose(int v, bool isAdd, int mode) =>
        Prefs.SetInt(KeyOf("lose", mode), isAdd ? ConsecutiveLose(mode) + v : v);

    static void End(LogEvent result, string reason)
    {
        isCounttime = false;
        LogEventHub.LogLevel(result, CurrentLevel, 0, null, reason);
        ClearTracking();
    }

    static IEnumerator CountSeconds(int run)
    {
        while (true)
        {
            yield return Wait.Realtime(1);
            if (!isCounttime || run != countRun) yield break;
            Add(totalDurations, 1);
            if (!isPauseGame) Add(durationsPlays, 1);
        }
    }

    // Between levels, there is no stage to count for.
    static void Add(int[]? stages, int amount)
    {
        if (stages is { Length: > 0 }) stages[0] += amount;
    }

    static void Set(int[]? stages, int value)
    {
        if (stages is { Length: > 0 }) stages[0] = value;
    }

    static string KeyOf(string streak, int mode) => string.Create(CultureInfo.InvariantCulture, $"consecutive_{streak}_{mode}");

    static (int, int) NoLevel() => (0, 0);
}
