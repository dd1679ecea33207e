namespace Pomzig;

/// <summary>Brings a box, a rock, a cup or a bug into the jar.</summary>
public class UIObjectButton : UIPlacingButton
{
    protected override SceneObject? Create()
    {
        var mode = levelEditor.adventureMode;
        var item = itemObject.GetObject<BaseItem>(mode.itemContainer);
        if (item is Cup cup) cup.Hold(mode, FruitType.Size3);
        else item?.Initialize(mode);
        return item?.Owner;
    }
}
