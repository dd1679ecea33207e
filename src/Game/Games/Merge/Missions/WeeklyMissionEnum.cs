/// <summary>What a weekly mission counts.</summary>
public enum WeeklyMissionEnum
{
    Size1, Size2, Size3, Size4, Size5, Size6, Size7, Size8, Size9, Size10, Size11,
    Pomzigs, Hammer, DestroyVertical, DestroyHorizontal, BuyHeart, BuyFruit, BuyTime, Coin, Booster,
}
