/// <summary>The counters behind the achievements; saved by name.</summary>
public enum EMission
{
    Game_Jump_Play = 0,
    Game_Jump_Score = 1,
    Game_Jump_GetShield = 2,
    Game_Jump_FlyWithPelican = 7,
    Game_Merge_Level = 3,
    Game_Merge_Pimb_9 = 4,
    Game_Fishing_Whale = 5,
    Game_Fishing_Score = 6,
    Game_PimbEscape_PlayVoiceMode = 8,
    Game_CutIt_ConsecutiveLevels = 9,
    Game_Catching_ConsecutiveLevels = 10,
    Game_999PlusCuts_ConsecutiveLevels = 11,
    Game_CarRace_ConsecutiveLevels = 12,
    Game_FillBalls_ConsecutiveLevels = 13,
    Game_LengthChallenge_ConsecutiveLevels = 14,
    Game_MatchChallenge_ConsecutiveLevels = 15,
    Game_Doremi_SolveVoiceMode = 16,
    Game_Flying_ReachingScore = 17,
}
