/// <summary>The merge game: how it is played, and which level.</summary>
public partial class GameManager : Singleton<GameManager>
{
    public static EGameMode GameMode { get; set; }
    public static int CurrentLevel { get; set; }

    static GameManager() => Statics.OnReset(static () => (GameMode, CurrentLevel) = (default, 0));
}
