/// <summary>Chooses the fruit that a cup takes.</summary>
public class UICupInfoPanel : FruitInfoPanel
{
    protected override void Apply(FruitItemObjectSO fruit) => uiEditMode.cupObject.OrNull()?.Hold(uiEditMode.adventureMode, fruit.fruitType);
}
