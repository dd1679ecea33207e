namespace PimbrelMain;

/// <summary>Root of the singing game.</summary>
public sealed class MiniGame5 : BaseID
{
    public MiniGame5() => id = 4;
}
