/// <summary>The milestones of one kind of achievement of the jump game.</summary>
public sealed class DataArchivement
{
    public TypeArchievement Type;
    public List<ArchievementDT> ArchievementDT = [];
}
