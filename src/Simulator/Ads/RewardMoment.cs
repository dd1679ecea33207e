namespace Simulator;

/// <summary>When the player is told that the reward is earned.</summary>
public enum RewardMoment { BeforeClose, AfterClose, Never }
