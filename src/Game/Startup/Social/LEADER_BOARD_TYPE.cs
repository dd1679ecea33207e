namespace duzero.sdk;

/// <summary>The leaderboards of the game.</summary>
public enum LEADER_BOARD_TYPE { TYPE_LEVEL }
