public sealed class ItemBoosterObjectSO : ItemObjectSO
{
    public EBoosterType boosterType;
}
