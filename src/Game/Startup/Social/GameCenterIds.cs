/// <summary>Leaderboard ids for the phone's game services. Nothing in the game uses this.</summary>
public static class GameCenterIds
{
    public const string leaderboard_total_high_score = "games.pimbrel.casual.total_high_score";
}
