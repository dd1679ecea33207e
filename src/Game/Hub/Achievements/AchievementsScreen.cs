/// <summary>Layout of the achievements.</summary>
public static class AchievementsScreen
{
    public static ArchievementPopup Build(SceneObject popups) => popups.HubPopup("Achievements", "medals_title", 1000, 1560, null).Parent!.Add<ArchievementPopup>();
}
