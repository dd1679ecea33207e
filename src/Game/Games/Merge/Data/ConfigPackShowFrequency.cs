/// <summary>How many opportunities pass before a pack is offered again, from a certain level on.</summary>
public struct ConfigPackShowFrequency
{
    public int level, frequency;
}
