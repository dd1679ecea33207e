/// <summary>How hard a level of the merge game is.</summary>
public enum ELevelDiff { Easy, Normal, Hard }
