public enum TypeArchievement { PlayJumpMode, LandmarkPoint, AccumulatePoint }
