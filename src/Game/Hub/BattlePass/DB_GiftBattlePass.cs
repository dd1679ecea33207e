using System.Text.Json.Serialization;

/// <summary>One step of the battle pass, with what it gives to everyone and to those with the premium pass.</summary>
public sealed class DB_GiftBattlePass
{
    /// <summary>Progress at which the step is reached.</summary>
    public short require;
    public DB_GroupGift freeGifts = new();
    public DB_GroupGift premiumGifts = new();

    [JsonIgnore] public short Require => require;
    [JsonIgnore] public DB_GroupGift FreeGifts => freeGifts;
    [JsonIgnore] public DB_GroupGift PremiumGifts => premiumGifts;

    public DB_GroupGift GetGroupGift(EGiftBattlePass type) => type == EGiftBattlePass.Premium ? premiumGifts : freeGifts;
}
