/// <summary>One entry of a catalogue of the merge game. Ids are unique within a type; a fruit's is its size, from 1.</summary>
public class ItemObjectSO
{
    public int itemID;
    public string itemName = "";
    public string desc = "";
    public ItemType itemType;
    public Sprite? icon;

    /// <summary>Path of the template that creates the object.</summary>
    public string assetPath = "";

    /// <summary>Creates the object under a parent and returns its component of this type, or null if it has none.</summary>
    public T? GetObject<T>(SceneObject? parent = null) where T : Component => Templates.Create(assetPath, parent)?.GetOrNull<T>();
}
