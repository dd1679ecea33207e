/// <summary>Modes of the merge game.</summary>
public enum EGameMode { CLASSIC, ADVENTURE, RANKING }
