/// <summary>The milestones of one kind of achievement of the jump game. Nothing in the game uses this.</summary>
public sealed class DataArchivement
{
    public TypeArchievement Type;
    public List<ArchievementDT> ArchievementDT = [];
}
