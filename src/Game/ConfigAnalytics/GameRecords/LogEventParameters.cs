/// <summary>
/// Parameters of a record. Null and 0 are left out of its JSON. Arrays of numbers have one slot for each stage of a level.
/// </summary>
public sealed class LogEventParameters
{
    /// <summary>
    /// The serializer omits 0 but writes -1, so a field that no setter filled appears as -1, while
    /// a real mode or stage of 0 is missing from the JSON.
    /// </summary>
    public int mode = -1, stage = -1;
    public int consecutive_wins = -1, consecutive_lose = -1;
    /// <summary>
    /// Null arrays are omitted, whereas an empty array would still be written.
    /// </summary>
    public int[]? move_total, move_remain, durations_play, total_durations, require_times, bonus_time;
    public string? lose_by;
    public string? where;
    public string? type;
    public string? claim_by;
    public int level_active_event;
    public int show_event_in_section, show_total_event;
    public int rank_event;
    public int time_challenge_event;
    public string? position_ads;
    public int count_ads, coin_in_piggy_bank, coin_total_piggy_bank;

    /// <summary>Resources gained.</summary>
    public DataResourceLog[]? source;

    /// <summary>Resources spent.</summary>
    public DataResourceLog[]? sink;

    /// <summary>Resources of a claim or purchase.</summary>
    public DataResourceLog[]? item;
    /// <summary>
    /// These start at -1 for the same reason as mode: an unset value is written, and a real 0 is
    /// left out.
    /// </summary>
    public int hearts = -1, score_leagues = -1;
    public string? pkg;
    public string[]? pkgs;
    public string? position_pkg, currency_code, currencyCode;
    public decimal price;
    public int durationView;
    public int[]? move_counts;
    public int day;

    /// <summary>
    /// Null and empty input both give null, which keeps the field out of the JSON.
    /// </summary>
    public static DataResourceLog[]? getDataResourceLog(DataResource[]? resources) => DataResourceLog.From(resources);

    /// <summary>
    /// Takes mode, stage and score from the caller but reads streaks, times and moves from
    /// TrackingController at the moment of the call. Call it while the tracker still holds the
    /// level being reported.
    /// </summary>
    public void SetDataLevel(int mode, int stage, int score_leagues, DataResource[]? source, string? lose_by)
    {
        this.mode = mode;
        this.stage = stage;
        this.score_leagues = score_leagues;
        this.lose_by = lose_by;
        this.source = getDataResourceLog(source);
        consecutive_wins = TrackingController.ConsecutiveWin(mode);
        consecutive_lose = TrackingController.ConsecutiveLose(mode);
        durations_play = TrackingController.GetDurationsPlay();
        total_durations = TrackingController.GetTotalDuration();
        require_times = TrackingController.GetRequireTimes();
        bonus_time = TrackingController.GetBonusTime();
        SetMoves();
        move_counts = TrackingController.GetMoveCounts();
    }

    /// <summary>
    /// Leaves the streaks and score_leagues alone, so in a fresh record they are written as -1. The
    /// type tells what the action did with the resources; LogLevelAction passes "sink".
    /// </summary>
    public void SetDataActionLevel(int mode, int stage, string type, DataResource[]? sink)
    {
        this.mode = mode;
        this.stage = stage;
        this.type = type;
        this.sink = getDataResourceLog(sink);
        SetMoves();
    }

    /// <summary>
    /// Doesn't set the stage, which therefore stays -1 in a fresh record.
    /// </summary>
    public void SetDataAdsReward(int mode, string claim_by, string where, DataResource[]? source)
    {
        this.mode = mode;
        this.claim_by = claim_by;
        this.where = where;
        this.source = getDataResourceLog(source);
    }

    public void SetDataAdsInterstitial_Banner(int mode, string position_ads, int count_ads)
    {
        this.mode = mode;
        this.position_ads = position_ads;
        this.count_ads = count_ads;
    }

    /// <summary>
    /// The content of the pack goes to source, not item. A price of 0 is omitted, though the
    /// currency code is still written.
    /// </summary>
    public void SetDataPackage(string pkg, string position_pkg, decimal price, string currency_code, DataResource[]? source)
    {
        this.pkg = pkg;
        this.position_pkg = position_pkg;
        this.price = price;
        this.currency_code = currency_code;
        this.source = getDataResourceLog(source);
    }

    /// <summary>
    /// Keeps the caller's array itself, so it must not change before the record is turned into
    /// JSON.
    /// </summary>
    public void SetDataPackageShow(string[] pkgs, string position_pkg, int durationView)
    {
        this.pkgs = pkgs;
        this.position_pkg = position_pkg;
        this.durationView = durationView;
    }

    /// <summary>
    /// Values of 0 disappear from the JSON: a rank_event of 0 looks the same as one that was never
    /// set.
    /// </summary>
    public void SetDataEvent(int level_active_event, int show_event_in_section, int show_total_event, int rank_event,
        int time_challenge_event)
    {
        this.level_active_event = level_active_event;
        this.show_event_in_section = show_event_in_section;
        this.show_total_event = show_total_event;
        this.rank_event = rank_event;
        this.time_challenge_event = time_challenge_event;
    }

    /// <summary>
    /// One field serves both directions. LogSourceSink passes the gained resources for a "claim"
    /// event and the spent ones for "buy", so only the event's name tells them apart.
    /// </summary>
    public void SetDataSourceSink(string where, DataResource[]? item)
    {
        this.where = where;
        this.item = getDataResourceLog(item);
    }

    public void SetDataHearts(int hearts) => this.hearts = hearts;

    /// <summary>
    /// With 0 coins in the bank and a total of 500, only coin_total_piggy_bank is written.
    /// </summary>
    public void SetDataPiggyBank(int coin_in_piggy_bank, int coin_total_piggy_bank)
    {
        this.coin_in_piggy_bank = coin_in_piggy_bank;
        this.coin_total_piggy_bank = coin_total_piggy_bank;
    }

    /// <summary>
    /// Replaces both fields, so a null argument also clears a source that an earlier setter filled.
    /// </summary>
    public void SetDataResources(DataResource[]? source, DataResource[]? sink)
    {
        this.source = getDataResourceLog(source);
        this.sink = getDataResourceLog(sink);
    }

    public void SetDataDay(int day) => this.day = day;

    /// <summary>
    /// Shared by level and action records, so that both read the move arrays from the tracker in
    /// the same way.
    /// </summary>
    void SetMoves()
    {
        move_total = TrackingController.GetTotalMove();
        move_remain = TrackingController.GetRemainMove();
    }
}
