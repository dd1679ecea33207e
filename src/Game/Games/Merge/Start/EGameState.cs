/// <summary>Whether the merge game is running or paused.</summary>
public enum EGameState { NONE, RUNNING, PAUSE }
