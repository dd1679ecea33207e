public enum EEventPosition
{
    Daily, Weekly, Monthly, Specially, BattlePassInMain, PiggyBank, Community, ForthWeekly, SecondWeekly, Bulleyes, BlockRace, BallonRise,
}
