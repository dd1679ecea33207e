namespace PimbrelJump;

/// <summary>The pacing of the stone challenge by level.</summary>
public sealed class DataCoffigMapStone
{
    public List<SetMapStone> Easy = [], medium = [], difficult = [], easyRevive = [];
}
