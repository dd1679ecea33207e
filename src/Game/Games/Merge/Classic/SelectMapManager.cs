/// <summary>Opens one of the three jars of the endless game.</summary>
public class SelectMapManager : Component
{
    public void Map1() => Scenes.Load(MergeBoard.ClassicScenes.Maps[0]);
    public void Map2() => Scenes.Load(MergeBoard.ClassicScenes.Maps[1]);
    public void Map3() => Scenes.Load(MergeBoard.ClassicScenes.Maps[2]);
}
