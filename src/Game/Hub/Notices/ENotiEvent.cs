/// <summary>The kinds of notices that a mark on a button can show.</summary>
public enum ENotiEvent
{
    Noti_UpgradeCharacter, Noti_EvolutionCharacter, Noti_UpgradeItem, Noti_CraftItem, Noti_EquipItem, Noti_SkillTree,
    Noti_DailyQuest, Noti_WeeklyQuest, Noti_AchievementQuest, Noti_BeginnerQuest, Noti_Gacha, Noti_ClaimStory, Noti_DailyGift,
    Noti_UnlockUnit, Noti_Faction, Noti_BattlePass1, Noti_BattlePass2,
}
