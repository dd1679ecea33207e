/// <summary>The views of one step of a battle pass.</summary>
public sealed class GiftBattlePassContainer : Component
{
    public AbsVisualGiftBattlePass? visualFree, visualPremium;
    public BattlePassProgress? visualProgress;

    /// <summary>Shown on a step that the player hasn't reached yet.</summary>
    public SceneObject? objDeactive;
    public SceneObject? objCurrent;
}
