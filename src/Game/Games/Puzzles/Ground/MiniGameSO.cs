/// <summary>The settings of all levels of a collection.</summary>
public sealed class MiniGameSO
{
    public DataMiniGame[] listData = [];

    public DataMiniGame? GetDataMode(int ID) => listData.LastOrDefault(level => level.ID == ID);
}
