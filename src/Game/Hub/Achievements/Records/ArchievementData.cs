/// <summary>The achievements of one game.</summary>
public sealed class ArchievementData
{
    public EGameGet gameGet;
    public MissonGameGet[] listMission = [];
}
