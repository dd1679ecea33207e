namespace master;

/// <summary>The kinds of packs in the store; stored by number and by name.</summary>
public enum PackType
{
    StarterPack, SubPack,
    GoldPack1, GoldPack2, GoldPack3, GoldPack4, GoldPack5, GoldPack6,
    TicketPack1, TicketPack2, TicketPack3, TicketPack4, TicketPack5, TicketPack6,
    MiniPack, RemoveAdsFull, RemoveAdsFull24h, SpecialPack, SuperPack, TicketOffer, ExtraPack, ProPack, GiantPack,
    BombPack, ClearFruitPack, UpgradeFruitPack, BattlePassPack,
    SummerPack1, SummerPack2, SummerPack3,
    LevelPack1, LevelPack2, LevelPack3, LevelPack4, LevelPack5,
    LegendPack, ShakePack, ExclusiveDealPack,
    PackBoosterOfferScissor, PackBoosterOfferFreezeTime, PackBoosterOfferShuffle, PackBoosterOfferHammer,
    SafetyBundle, WeekendPack, HalloweenPack,
}
