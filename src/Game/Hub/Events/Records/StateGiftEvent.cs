/// <summary>What the player has claimed of one reward step.</summary>
public sealed class StateGiftEvent
{
    public short id;

    /// <summary>1 when claimed.</summary>
    public byte state;
    public int amountUsed;
}
