/// <summary>All achievements.</summary>
public sealed class ArchievementSO
{
    public ArchievementData[] datas = [];
}
