/// <summary>All numbers of the hub: what things cost, what is paid for what, and in which order it comes.</summary>
public sealed class HubBalance
{
    static HubBalance? current;

    static HubBalance() => Statics.OnReset(static () => current = null);

    public static HubBalance Current => current ??= DataAssets.Load<HubBalance>("hub/balance");

    public List<ChapterPrices> chapters = [];
    public Pimbrel.DataDaily daily = new();
    public PimbrelMain.DataRewardTime timedRewards = new();
    public ArchievementSO achievements = new();
    public PimbrelMain.Wardrobe wardrobe = new();
    public WrapGroupDB_Event[] events = [];

    /// <summary>The tasks of a chapter in the groups in which they are offered, and the tickets for the whole.</summary>
    public sealed class ChapterPrices
    {
        public string key = "";
        public int giftTickets;
        public List<List<TaskPrice>> groups = [];
    }

    public sealed class TaskPrice
    {
        public string task = "";
        public int hammers;

        /// <summary>A task without hammers is built once this was reached in its game.</summary>
        public Pimbrel.TaskChapter.TaskType goal;
        public int reach;
    }
}
