using master;

/// <summary>How often a pack was bought during an event.</summary>
public sealed class DataEventPack
{
    public PackType type;
    public short purchase;
}
