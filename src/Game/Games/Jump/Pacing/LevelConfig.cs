namespace PimbrelJump;

/// <summary>The pacing lists of a run; the last one is used after a spent shield or a revive.</summary>
public enum LevelConfig { EASY, MEDIUM, DIFFICULT, EASYREVIVE }
