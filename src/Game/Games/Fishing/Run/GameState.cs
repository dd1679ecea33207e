namespace Fishing;

public enum GameState { Start, Fishing, SlashFish, End }
