/// <summary>One entry of a catalogue of the merge game.</summary>
public class ItemObjectSO
{
    public int itemID;
}
