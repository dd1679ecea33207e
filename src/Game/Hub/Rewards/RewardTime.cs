namespace PimbrelMain;

/// <summary>Rewards that come one after another for waiting.</summary>
public sealed partial class RewardTime : Component
{
    /// <summary>Run once when the hub starts.</summary>
    public void StartOnEnable() { }
}
