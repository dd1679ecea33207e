/// <summary>How the merge game is played.</summary>
public enum EGameMode { CLASSIC, ADVENTURE, RANKING }
