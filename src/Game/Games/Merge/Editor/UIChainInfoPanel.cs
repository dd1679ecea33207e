using Merge;

/// <summary>Chooses the fruit that opens the chain.</summary>
public sealed class UIChainInfoPanel : FruitInfoPanel
{
    protected override void Apply(FruitItemObjectSO fruit) => uiEditMode.chainObject.OrNull()?.SetUnlockFruit(fruit);
}
