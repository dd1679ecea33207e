namespace master;

/// <summary>What a pack sells, and when and how often it is offered. Levels are those of the merge game.</summary>
public class DB_PackConfig
{
    /// <summary>Text keys of the title and of the lines below it; an empty line hides its place.</summary>
    public string name = "";
    public string[] des = [];

    /// <summary>Stands for the pack on its popup and its buttons.</summary>
    public Sprite? picture;

    public PackType type;
    public PositionPack position;
    public EShowPack typeShow;

    /// <summary>Rank among packs without a time limit.</summary>
    public byte priority;

    /// <summary>After so many purchases the pack is finished; 0: never.</summary>
    public int maxNumOfPurchases;

    /// <summary>Seconds for which it is offered; 0: until it is finished.</summary>
    public long timeActive;

    /// <summary>From this level on.</summary>
    public short lvActive;

    /// <summary>Its popup waits to be shown on a new day, or at a start.</summary>
    public byte activeNewDay, activeOnStart;

    /// <summary>Most shows at one place and level in a run; 0: no limit.</summary>
    public byte showInSection;

    /// <summary>On sale from this level on, 0: never; and for how many seconds at a time, 0: for good.</summary>
    public int levelStartSale, saleTime;
    public byte passLevelDailyShow;

    /// <summary>Shown at every so many levels or, when 0, at those of the list.</summary>
    public short levelLoop;
    public List<int> lvShow = [];

    /// <summary>Shown at every place, or only at those of the list.</summary>
    public byte showAnyWhere;
    public List<short> posShow = [];

    public GroupPackData[] groupData = [];
}
