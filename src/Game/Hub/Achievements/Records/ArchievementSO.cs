/// <summary>All achievements, from the asset "hub/achievements".</summary>
public sealed class ArchievementSO
{
    public ArchievementData[] datas = [];
}
