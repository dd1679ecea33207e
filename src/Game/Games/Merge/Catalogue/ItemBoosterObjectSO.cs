/// <summary>Catalogue entry of a booster.</summary>
public sealed class ItemBoosterObjectSO : ItemObjectSO
{
    public EBoosterType boosterType;
}
