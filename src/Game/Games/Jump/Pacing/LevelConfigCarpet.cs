namespace PimbrelJump;

/// <summary>Picks the pacing lists of a run from the tables.</summary>
public sealed partial class LevelConfigCarpet : Component
{
    public DataCoffig dataCoffigEarth = new(), dataCoffigMoon = new();
    public DataCoffigStealth dataCoffigMagic = new();
    public DataCoffigMapStone dataCoffigUniverse = new();
    public DataConfigB dataTestB = new();

    /// <summary>The candidate picked last, so that intervals and slide times stay together.</summary>
    public int index;
}
