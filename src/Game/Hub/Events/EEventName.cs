/// <summary>The kinds of events; the numbers are stored.</summary>
public enum EEventName { Bulleyes = 1, BlockRace = 2, BallonRise = 3 }
