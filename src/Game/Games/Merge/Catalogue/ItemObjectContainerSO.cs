/// <summary>A catalogue of the merge game.</summary>
public sealed class ItemObjectContainerSO
{
    public Sprite[] sprs = [];
    public ItemObjectSO[] container = [];

    /// <summary>Returns the first entry with the given type and id, or null.</summary>
    public ItemObjectSO? GetItemObject(int id, ItemType itemType) =>
        Array.Find(container, item => item.itemType == itemType && item.itemID == id);

    public T? GetItemObject<T>(int id, ItemType itemType) where T : ItemObjectSO => GetItemObject(id, itemType) as T;
}
