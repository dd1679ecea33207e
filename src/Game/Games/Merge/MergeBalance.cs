namespace Merge;

/// <summary>Balance values and catalogues of the merge game.</summary>
public sealed class MergeBalance
{
    static MergeBalance? current;

    public FruitItemObjectSO[] fruits = [];
    public ItemObjectSO[] objects = [];
    public ItemBoosterObjectSO[] boosters = [];
    public FeatureConfigSO features = new();
    public MergeFeel feel = new();
    public BonusTimeSystem bonusTime;

    static MergeBalance() => Statics.OnReset(static () => current = null);

    public static MergeBalance Current => current ??= DataAssets.Load<MergeBalance>("merge/balance");

    /// <summary>The fruits, from the smallest to the largest.</summary>
    public ItemObjectContainerSO Fruits => field ??= new ItemObjectContainerSO { container = fruits };

    /// <summary>Everything that can be a goal: objects, ice, cups and fruits.</summary>
    public ItemObjectContainerSO Objects => field ??= new ItemObjectContainerSO { container = [.. objects, .. fruits] };

    public ItemObjectContainerSO Boosters => field ??= new ItemObjectContainerSO { container = boosters };
}
