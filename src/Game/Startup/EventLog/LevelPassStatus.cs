namespace Myapi;

/// <summary>How a level began or ended; the backend knows the states by these names.</summary>
public enum LevelPassStatus { Play, PlayRe, PlayAgain, Win, WinAgain, Lose, LoseAgain, Skip, End4Re, EndOther }
