/// <summary>All achievements.</summary>
public sealed class ArchievementSO
{
    public ArchievementData[] datas = [];

    public MissonGameGet? Find(EMission type) =>
        datas.SelectMany(static game => game.listMission).FirstOrDefault(mission => mission.type == type);
}
