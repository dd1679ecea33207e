/// <summary>What an achievement of the jump game counts. Nothing in the game uses this.</summary>
public enum TypeArchievement { PlayJumpMode, LandmarkPoint, AccumulatePoint }
