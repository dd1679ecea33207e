public class ItemBoosterObjectSO : ItemObjectSO
{
    public EBoosterType boosterType;
}
