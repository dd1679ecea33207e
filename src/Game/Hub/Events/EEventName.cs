public enum EEventName { Bulleyes = 1, BlockRace = 2, BallonRise = 3 }
