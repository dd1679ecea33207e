namespace PimbrelJump;

public sealed partial class SpawnCarpet
{
    /// <summary>Takes the newest slice out of play and returns it.</summary>
    public SceneObject GetLastCarpet()
    {
        listCarpet[^1].Complete();
        return listCarpet[^1].Owner;
    }

    public void SetOnMoveCarpet()
    {
        SpawnFactory.Instance!.PlayAllCarpetIsLife();
        Game.IsStart = true;
    }

    public void UpdatePosAfterRevive()
    {
        foreach (var point in spawnPosList) point.LocalPosition -= new Vector2(0, PimbrelCarpet.CarpetHeight);
    }

    public void DestroyAllPimbrelCarpets()
    {
        foreach (var slice in listCarpet) slice.Owner.Destroy();
        listCarpet.Clear();
    }

    /// <summary>Clears the tower for another run.</summary>
    public void Reset(Vector2 left, Vector2 right)
    {
        DestroyAllPimbrelCarpets();
        spawnPosList[0].LocalPosition = left;
        spawnPosList[1].LocalPosition = right;
        coutMoveMapNew = countCreateBooter = currentBooter = 0;
        userBooter = false;
    }
}
