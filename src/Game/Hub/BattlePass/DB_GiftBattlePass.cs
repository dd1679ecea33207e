/// <summary>One step of the battle pass, with its free gifts and those of the premium pass.</summary>
public sealed class DB_GiftBattlePass
{
    /// <summary>Progress at which the step is reached.</summary>
    public short require;
    public DB_GroupGift freeGifts = new();
    public DB_GroupGift premiumGifts = new();

    public DB_GroupGift GetGroupGift(EGiftBattlePass type) => type == EGiftBattlePass.Premium ? premiumGifts : freeGifts;
}
