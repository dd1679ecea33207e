/// <summary>Shows the free or the premium gifts of one step of a battle pass.</summary>
public abstract class AbsVisualGiftBattlePass : Component
{
    public EGiftBattlePass TypeGift { get; protected set; }
    public short IdxGift { get; protected set; }
    public bool IsActive { get; protected set; }
    public bool IsClaim { get; protected set; }
    public bool IsUnlock { get; protected set; }

    public abstract void Init(DB_GroupGift gift, EGiftBattlePass type, short require, short idxGift, bool isActive, bool isClaim,
        bool isUnlock, Action<AbsVisualGiftBattlePass>? OnClaimGift);

    public abstract void OnClaim();
}
