/// <summary>Opens one of the three jars of the endless game.</summary>
public sealed class SelectMapManager : Component
{
    public void Map1() => GameManager.Instance!.PlayClassicMode(0);
    public void Map2() => GameManager.Instance!.PlayClassicMode(1);
    public void Map3() => GameManager.Instance!.PlayClassicMode(2);
}
