/// <summary>From a level on, every how many occasions a pack is offered.</summary>
public struct ConfigPackShowFrequency
{
    public int level, frequency;
}
