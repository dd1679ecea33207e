/// <summary>The slot of an event. Each slot runs one group of local events at a time.</summary>
public enum EEventPosition
{
    Daily, Weekly, Monthly, Specially, BattlePassInMain, PiggyBank, Community, ForthWeekly, SecondWeekly, Bulleyes, BlockRace, BallonRise,
}
