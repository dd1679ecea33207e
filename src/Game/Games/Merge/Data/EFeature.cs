/// <summary>What the merge game opens at a certain level.</summary>
public enum EFeature { BOMB, CLEAR, EVOLUTION, SHAKE, MOVE, TOURNAMENT, CLASSIC_TUTORIAL }
