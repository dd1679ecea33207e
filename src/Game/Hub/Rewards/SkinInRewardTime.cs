namespace PimbrelMain;

/// <summary>A costume that the last step of the timed rewards gives.</summary>
public sealed class SkinInRewardTime
{
    /// <summary>Given on some day.</summary>
    public bool done;
    public string nameSkinRewardTime = "";
}
