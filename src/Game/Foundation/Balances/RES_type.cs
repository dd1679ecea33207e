namespace duzero.sdk;

/// <summary>Kinds of resources that the player owns; stored by number.</summary>
public enum RES_type
{
    GOLD = 0,
    TICKET = 1,
    HEART = 2,
    RNG = 3,
    BOOSTER = 4,
    BUILDING_HAMMER = 5,
    STAR = 6,
    NOADS = 7,
    NEWMINIGAME = 8,
    FishingPower = 9,
    FishingTime = 10,
    SkinJump = 11,
    JumpBooster = 12,
}
