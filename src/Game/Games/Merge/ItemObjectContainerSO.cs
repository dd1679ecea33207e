/// <summary>A catalogue of the merge game.</summary>
public class ItemObjectContainerSO
{
    public ItemObjectSO[] container = [];
}
