/// <summary>Whether the merge game goes on.</summary>
public enum EGameState { NONE, RUNNING, PAUSE }
