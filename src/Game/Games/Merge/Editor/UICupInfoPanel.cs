using Merge;

/// <summary>Chooses the fruit that a cup waits for.</summary>
public sealed class UICupInfoPanel : FruitInfoPanel
{
    protected override void Apply(FruitItemObjectSO fruit) =>
        uiEditMode.cupObject.OrNull()?.SetTargetFruit(uiEditMode.adventureMode, fruit.fruitType);
}
