using PimbrelMain;

/// <summary>Layout of the games tab.</summary>
public static class GamesScreen
{
    public static MinigamesUI Build(SceneObject tab) => tab.Add<MinigamesUI>();
}
