/// <summary>The place of an event; each has one local event at a time.</summary>
public enum EEventPosition
{
    Daily, Weekly, Monthly, Specially, BattlePassInMain, PiggyBank, Community, ForthWeekly, SecondWeekly, Bulleyes, BlockRace, BallonRise,
}
