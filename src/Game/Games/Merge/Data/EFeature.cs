/// <summary>Features of the merge game that unlock at a certain level.</summary>
public enum EFeature { BOMB, CLEAR, EVOLUTION, SHAKE, MOVE, TOURNAMENT, CLASSIC_TUTORIAL }
