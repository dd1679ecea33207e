namespace Hub;

/// <summary>All balancing data of the hub: prices, rewards and their order.</summary>
public sealed class HubBalance
{
    static HubBalance? current;

    public List<ChapterPrices> chapters = [];
    public Pimbrel.DataDaily daily = new();
    public PimbrelMain.DataRewardTime timedRewards = new();
    public ArchievementSO achievements = new();
    public PimbrelMain.Wardrobe wardrobe = new();
    public WrapGroupDB_Event[] events = [];

    static HubBalance() => Statics.OnReset(static () => current = null);

    public static HubBalance Current => current ??= DataAssets.Load<HubBalance>("hub/balance");

    /// <summary>A chapter's tasks, grouped as they are offered, and the tickets for finishing all of them.</summary>
    public sealed class ChapterPrices
    {
        public string key = "";
        public int giftTickets;
        public List<List<TaskPrice>> groups = [];
    }

    /// <summary>What a task costs, or the goal to reach instead.</summary>
    public sealed class TaskPrice
    {
        public string task = "";
        public int hammers;

        /// <summary>For a task that costs no hammers: the game in which the player must reach a goal first.</summary>
        public Pimbrel.TaskChapter.TaskType goal;

        /// <summary>The value to reach in that game.</summary>
        public int reach;
    }
}
