/// <summary>Every game that the hub leads to.</summary>
public enum EGameGet
{
    Game_Jump, Game_Merge, Game_Fishing, Game_PimbEscape, Game_Doremi, Game_999PlusCuts, Game_MatchChallenge, Game_LengthChallenge,
    Game_FillBalls, Game_CarRace, Game_CutIt, Game_Catching, Game_Flying,
}
