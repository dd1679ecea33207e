/// <summary>A page of inventory slots. Nothing in the game uses this.</summary>
public sealed class UIInventoryPage : Component
{
    public required UIInventoryItem itemPredfab;
    public required SceneObject contentPanel;
    public int inventorysize = 10;

    public List<UIInventoryItem> listOfUIItems { get; } = [];

    public void Show() => Owner.ActiveSelf = true;
    public void Hide() => Owner.ActiveSelf = false;

    protected override void OnStart()
    {
        for (var i = 0; i < inventorysize; i++) listOfUIItems.Add(itemPredfab.Owner.Clone(contentPanel).Get<UIInventoryItem>());
    }
}
