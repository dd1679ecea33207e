namespace Pomzig;

/// <summary>Button from which a box, a rock, a cup or a bug is dragged into the jar.</summary>
public sealed class UIObjectButton : UIDragButton
{
    protected override SceneObject? Create()
    {
        var mode = levelEditor.adventureMode;
        var item = itemObject.GetObject<BaseItem>(mode.itemContainer);
        if (item is Cup cup) cup.SetTargetFruit(mode, FruitType.Size3);
        else item?.Initialize(mode);
        return item?.Owner;
    }
}
