namespace PimbrelMain;

/// <summary>Root of the voice escape game.</summary>
public sealed class MiniGame4 : BaseID
{
    public MiniGame4() => id = 3;
}
