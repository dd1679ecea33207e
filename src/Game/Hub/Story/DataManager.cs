namespace Pimbrel;

/// <summary>The list of games, and whether the finished chapter's gift was taken.</summary>
public sealed class DataManager : Singleton<DataManager>
{
    public DataListMinigame dataListMinigame = new();

    public static bool ISGIFT
    {
        get => Prefs.GetInt("IsGift") == 1;
        set => Prefs.SetInt("IsGift", value ? 1 : 0);
    }
}
