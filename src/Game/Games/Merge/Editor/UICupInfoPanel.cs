/// <summary>Chooses the fruit that a cup takes.</summary>
public class UICupInfoPanel : FruitInfoPanel
{
    protected override void Apply(FruitItemObjectSO fruit) => uiEditMode.cupObject.OrNull()?.SetTargetFruit(uiEditMode.adventureMode, fruit.fruitType);
}
