namespace PimbrelJump;

/// <summary>Seconds from each slice to the next.</summary>
public sealed class FloatListContainerSpawn
{
    public List<float> valuesSpawn = [];
}
