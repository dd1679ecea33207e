/// <summary>The merge game's boosters; the value is also the id under which they are owned.</summary>
public enum EBoosterType { BOMB, CLEAR, EVOLUTION, SHAKE, DRAG }
