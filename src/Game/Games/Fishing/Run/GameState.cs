namespace Fishing;

/// <summary>The phases of a round.</summary>
public enum GameState { Start, Fishing, SlashFish, End }
