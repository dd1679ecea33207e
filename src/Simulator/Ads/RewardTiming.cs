namespace Simulator;

/// <summary>When the reward is reported to the game.</summary>
public enum RewardTiming { BeforeClose, AfterClose, Never }
