/// <summary>How many occasions pass before a pack is offered again, from a level on.</summary>
public struct ConfigPackShowFrequency
{
    public int level, frequency;
}
