namespace PimbrelMain;

/// <summary>A costume that the last step of the timed rewards gives.</summary>
public sealed class SkinInRewardTime
{
    /// <summary>Whether the costume was already given.</summary>
    public bool done;
    public string nameSkinRewardTime = "";
}
