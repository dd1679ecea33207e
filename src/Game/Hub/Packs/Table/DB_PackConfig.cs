namespace master;

/// <summary>What a pack sells, and when and how often it is offered. Levels are those of the merge game.</summary>
public sealed class DB_PackConfig
{
    /// <summary>Text key of the title.</summary>
    public string name = "";

    /// <summary>Text keys of the lines below the title; an empty line is hidden.</summary>
    public string[] des = [];

    /// <summary>Shown on the pack's popup and buttons.</summary>
    public Sprite? picture;

    public PackType type;
    public PositionPack position;
    public EShowPack typeShow;

    /// <summary>Rank among packs without a time limit.</summary>
    public byte priority;

    /// <summary>Number of purchases after which the pack is no longer offered; 0 for no limit.</summary>
    public int maxNumOfPurchases;

    /// <summary>Seconds for which the pack is offered; 0 for no time limit.</summary>
    public long timeActive;

    /// <summary>First level at which the pack is offered.</summary>
    public short lvActive;

    /// <summary>Not 0 to queue the popup on a new day.</summary>
    public byte activeNewDay;

    /// <summary>Not 0 to queue the popup when the game starts.</summary>
    public byte activeOnStart;

    /// <summary>How often the popup can open by itself per session at one position and level; 0 for no limit.</summary>
    public byte showInSection;

    /// <summary>First level at which the pack is on sale; 0 for never.</summary>
    public int levelStartSale;

    /// <summary>Length of a sale in seconds; 0 for no limit.</summary>
    public int saleTime;
    public byte passLevelDailyShow;

    /// <summary>Number of levels from one popup to the next; if 0, the popup opens at the levels in <see cref="lvShow"/>.</summary>
    public short levelLoop;
    public List<int> lvShow = [];

    /// <summary>Not 0 if the popup can open at every position; if 0, only at those in <see cref="posShow"/>.</summary>
    public byte showAnyWhere;
    public List<short> posShow = [];

    public GroupPackData[] groupData = [];
}
