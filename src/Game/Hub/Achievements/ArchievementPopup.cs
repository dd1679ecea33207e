/// <summary>What the player achieved, and the stars for it.</summary>
public sealed partial class ArchievementPopup : Component
{
    public void Show() => Owner.ActiveSelf = true;
    public void Hide() => Owner.ActiveSelf = false;

    /// <summary>The first row with something to claim.</summary>
    public ArIndex? GetCompleteMission() => null;
}
