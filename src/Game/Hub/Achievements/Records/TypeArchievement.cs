/// <summary>What an achievement of the jump game counts.</summary>
public enum TypeArchievement { PlayJumpMode, LandmarkPoint, AccumulatePoint }
