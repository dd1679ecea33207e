/// <summary>Shows the steps of a battle pass. Nothing in the game uses this.</summary>
public abstract class AbsVisualBattlePass : Component
{
    /// <summary>Sets up the steps; <paramref name="onSetupGift"/> receives the views and the index of each.</summary>
    public abstract void Initialized(IReadOnlyList<DB_GiftBattlePass> gifts, int progress,
        Action<GiftBattlePassContainer, short> onSetupGift);

    public abstract void ScrollTo(int idx, Action? onDone, bool isAnim);
    public abstract void SetCanScroll(bool isScroll);
}
