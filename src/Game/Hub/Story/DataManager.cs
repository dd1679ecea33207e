namespace Pimbrel;

/// <summary>The list of games, and whether the finished chapter's gift was taken.</summary>
public sealed class DataManager : Singleton<DataManager>
{
    public DataListMinigame dataListMinigame = new();

    public static bool ISGIFT
    {
        get => Prefs.GetBool("IsGift");
        set => Prefs.SetBool("IsGift", value);
    }
}
